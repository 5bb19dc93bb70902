import { appConfig } from '#frame/configuration.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { openOutside } from '#platform/links.ts';
import { BrandMessagePage } from '#ui/frames/BrandMessagePage.tsx';
import { openUrlOrShowMessage } from '#ui/links/openLink.ts';

const page = `details?id=${appConfig.appBundleId}`;

/** The web shows it too, where the store itself is missing. */
async function openStore(): Promise<void> {
  if (!(await openOutside(`market://${page}`)))
    await openUrlOrShowMessage(`https://play.google.com/store/apps/${page}`);
}

export function ForceUpdateScreen() {
  const { text } = useTexts();
  return (
    <BrandMessagePage
      title={text('forceUpdateMessage')}
      message={text('forceUpdateNote')}
      buttonLabel={text('forceUpdateButtonText')}
      onButton={() => void openStore()}
    />
  );
}
