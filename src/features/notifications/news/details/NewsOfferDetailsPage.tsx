/*
 * Shows one news item or offer, with a share button if it has a link and a claim button if it is
 * an offer. Opening the page reports it and marks the item read; the inbox message is marked too
 * if the route names one. Going back and claiming both pass through unlessOutdated, which may lead
 * to the update screen instead.
 */
import { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { NewsOffersDataCubit } from '#blocks/news/NewsOffersDataCubit.ts';
import { NewsPageBody } from '#features/notifications/news/NewsPageBody.tsx';
import { reportOpened } from '#features/notifications/news/newsAnalytics.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { NewsOfferDetailsArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { useThrottledTap } from '#ui/controls/useThrottledTap.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { shareText } from '#ui/links/shareText.ts';
import { NewsOfferText } from './NewsOfferText.tsx';

export default page('/newsOffersDetails', {
  start: (_, { item, notificationId, fromPush }) => {
    reportOpened(item);
    get(NewsOffersDataCubit).markItemRead(item);
    // The inbox passes no notificationId, since its bloc has already marked the message before it
    // opens this page.
    if (notificationId) void get(InboxCubit).markRead({ id: notificationId });
    // The answer is not awaited, so the item shows at once. The result matters later, when the
    // user goes back or claims.
    if (fromPush) void get(ForceUpdateStatus).fetchForceUpdateInfo();
  },
  view: NewsOfferDetailsPage,
});

function NewsOfferDetailsPage({ args: { item } }: { args: NewsOfferDetailsArgs }) {
  const { text } = useTexts();
  // The kind decides the title and whether there is a bottom panel; news has none.
  const isOffer = item.kind === 'offer';
  const { url } = item;
  // The share button is drawn only for an item with a link, so the empty texts merely satisfy the
  // types. Throttling keeps quick repeated taps from opening the share dialog several times.
  const share = useThrottledTap(() => void shareText(url ?? '', url ?? ''));
  const navigation = get(NavigationService);
  // The whole item goes on to the claim page as its argument. An empty button_label falls back to
  // the general wording.
  return (
    <BrandScaffold
      title={text(isOffer ? 'titleOfferDetails' : 'titleNewsDetails')}
      showBackButton
      onBack={() => unlessOutdated(() => navigation.popIfPossible())}
      trailing={url && <IconButton icon="assets/images/ic_share_external.svg" label={text('share')} onTap={share} />}
      scrollBody={
        <NewsPageBody item={item}>
          <NewsOfferText item={item} />
        </NewsPageBody>
      }
      bottomPanel={
        isOffer && (
          <BottomActionPanel
            primaryText={item.button_label || text('labelClaimOffer')}
            onPrimary={() => unlessOutdated(() => void navigation.pushRoute('/claimOffer', item))}
          />
        )
      }
    />
  );
}

/** Whoever came here by a message may have an app that the backend no longer serves. */
function unlessOutdated(goOn: () => void): void {
  // The status is read at the tap, not when the page is drawn, so an answer that arrived in
  // between counts.
  const forceUpdate = get(ForceUpdateStatus);
  if (forceUpdate.isUpdateRequired) forceUpdate.openForceUpdateScreen();
  else goOn();
}
