/*
 * Shows the request to update the app and leads to the store that has the new version. On an Apple
 * phone the button first loads the about content from the backend and then opens the store address
 * found in it. Elsewhere it tries the Play Store app and turns to the store's web page when that
 * doesn't open. The view and the button's handler share one holder, made with the page.
 */
import { useHolder } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { AboutContentCubit } from '#features/profile/about/AboutContentCubit.ts';
import { appConfig } from '#frame/configuration.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { isApplePhone } from '#platform/device.ts';
import { openOutside } from '#platform/links.ts';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandMessagePage } from '#ui/frames/BrandMessagePage.tsx';
import { openUrlOrShowMessage } from '#ui/links/openLink.ts';

export default page('/forceUpdate', {
  holders: () => ({ about: new AboutContentCubit(get(ApiClient), get(UserDataCubit)) }),
  view: ForceUpdateScreen,
});

function ForceUpdateScreen({ about }: { about: AboutContentCubit }) {
  const { text } = useTexts();
  // Watched for the sake of the overlay, which covers the page while the store address is being
  // requested.
  const { status } = useHolder(about);
  return (
    <>
      <BrandMessagePage
        title={text('forceUpdateMessage')}
        message={text('forceUpdateNote')}
        buttonLabel={text('forceUpdateButtonText')}
        onButton={() => void (isApplePhone() ? openAppStore(about) : openPlayStore())}
      />
      {status === RequestStatus.requesting && <LoadingOverlay />}
    </>
  );
}

/** Only the backend knows the app's page there. */
async function openAppStore(about: AboutContentCubit): Promise<void> {
  await about.load();
  // Read after the wait, since load leaves its result in the state: either the content or a
  // message that says why there is none.
  const { content, message } = about.state;
  if (content) await openUrlOrShowMessage(content.apple_store_url, text('linkNotAvailableMessage'));
  else showToastMessage(message ?? '');
}

/**
 * Shared by the store app's address and the web address, so both lead to the same app id.
 */
const playStorePage = `details?id=${appConfig.appBundleId}`;

/** The web shows it too, where the store itself is missing. */
async function openPlayStore(): Promise<void> {
  // A false answer from openOutside means that the store app didn't open.
  if (!(await openOutside(`market://${playStorePage}`)))
    await openUrlOrShowMessage(`https://play.google.com/store/apps/${playStorePage}`);
}
