/*
 * Shows one inbox alert from the entry in the route's arguments, without loading anything itself.
 * As the page starts, the entry is marked as read and two analytics events are logged. An alert
 * that came from a push message has its own way back, which also looks for a required update.
 */
import { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { AlertDetailsArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { formatDayOfMoment } from '#l10n/formatDay.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import css from './AlertDetailsPage.module.css';

export default page('/alertDetails', {
  start: (_, { entry }) => {
    // Not awaited, so the page doesn't wait for the inbox to record it.
    void get(InboxCubit).markRead(entry);
    get(AnalyticsService).executeEvent('readNotification');
    get(AnalyticsService).executeEvent('alertDetailsScreenViewed');
  },
  view: AlertDetailsPage,
});

/** One alert of the inbox in full. */
function AlertDetailsPage({ args: { entry, fromPush } }: { args: AlertDetailsArgs }) {
  const { text } = useTexts();
  const { data, created_at } = entry;
  // May come out empty, in which case the date line is left out.
  const day = formatDayOfMoment(created_at);
  // `data` and its fields may be missing: the picture is then dropped, while the title and
  // description become empty texts.
  const body = (
    <div className={css.alert}>
      {data?.tablet_image && <NetworkSvgImage url={data.tablet_image} fit="cover" className={css.picture} />}
      <RoundedBox padded className={css.texts}>
        <BidiText as="h2" className={css.title}>
          {data?.message_title ?? ''}
        </BidiText>
        {day && <p className={css.date}>{text('publicationDate', day)}</p>}
        <DividerLine />
        <HtmlTextView html={data?.description ?? ''} />
      </RoundedBox>
    </div>
  );
  // Without fromPush, onBack is undefined and going back is left to the scaffold.
  return (
    <BrandScaffold
      title={text('titleAlertDetails')}
      showBackButton
      onBack={fromPush ? () => void closeOrUpdate() : undefined}
      scrollBody={body}
    />
  );
}

/** A message may be the first that the user sees of the app in a long time. */
async function closeOrUpdate(): Promise<void> {
  const navigation = get(NavigationService);
  const forceUpdate = get(ForceUpdateStatus);
  // Closes the page before the fetch, so the user doesn't have to wait for an answer to leave it.
  // The update screen, if needed, then opens over whatever is shown by that time.
  navigation.popIfPossible();
  await forceUpdate.fetchForceUpdateInfo();
  // Read only after the fetch has ended, so that the decision can rest on what it brought.
  if (forceUpdate.isUpdateRequired) forceUpdate.openForceUpdateScreen();
}
