/*
 * Shows the news and offers as a filterable list of cards in two columns. Opening the page settles
 * the app's country and then asks the shared cubit for the items; changes of language or location
 * do the same. The page filters at render time from the cubit's items, its filter and the read
 * items, so a new filter needs no request. The body tells apart nothing loaded, nothing left by
 * the filter, and items to show.
 */
import { NewsOfferCard } from '#blocks/news/NewsOfferCard.tsx';
import { NewsOffersDataCubit } from '#blocks/news/NewsOffersDataCubit.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { showFilterSheet } from '#features/notifications/filter/FilterSheet.tsx';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { brandAssets } from '#ui/assets/brandAssets.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { ResponsiveGrid } from '#ui/controls/layout/ResponsiveGrid.tsx';
import { LongList } from '#ui/controls/lists/LongList.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { NewsOffersCubit } from './NewsOffersCubit.ts';
import { filterNewsOffers, textsOf } from './newsOffersFilter.ts';

export default page('/home/newsOffers', {
  start: (_, args) => {
    // Must come before the load: with items still in the cubit and an unchanged query, the request
    // would return at once.
    if (args?.loadsAnew) get(NewsOffersCubit).add({ type: 'NewsOffersCleared' });
    void load();
  },
  view: NewsOffersPage,
});

/** Loads only what isn't there yet. Each country has its own. */
async function load(): Promise<void> {
  // The query contains the country, so it has to be settled before the event is added.
  await get(LocationDataCubit).settleAppCountry();
  get(NewsOffersCubit).add({ type: 'NewsOffersRequested' });
}

function NewsOffersPage() {
  const { text } = useTexts();
  const news = get(NewsOffersCubit);
  const { allItems, filter, status } = useHolder(news);
  const readItems = useHolder(get(NewsOffersDataCubit), state => state.newsOffersReadItems);
  // Language and country are both part of the query. A change that touches neither costs nothing,
  // as the cubit skips an equal query whose items are there.
  useHolderListener(get(LanguageCubit), load);
  useHolderListener(get(LocationDataCubit), load);

  const shownItems = filterNewsOffers(allItems, filter, readItems);
  const { title, empty } = textsOf(filter);
  const changeFilter = async () => {
    // A falsy answer leaves the current filter in place.
    const changed = await showFilterSheet(filter);
    if (changed) news.add({ type: 'NewsOffersFilterApplied', filter: changed });
  };
  // For an empty allItems only. Success without items shows the logo and a message; every other
  // status goes to the load view, whose retry runs the same load as a visit.
  const nothing =
    status === RequestStatus.completedWithSuccess ? (
      <EmptyStateView icon={brandAssets.headerLogo} message={text('msgItemsEpty')} />
    ) : (
      <LoadStatusView status={status} message={text('msgItemsEpty')} onTryAgain={load} />
    );
  const list = shownItems.length ? (
    <LongList items={shownItems}>
      {inReach => (
        <ResponsiveGrid columns={2}>
          {inReach.map(item => (
            <NewsOfferCard key={item.id} item={item} />
          ))}
        </ResponsiveGrid>
      )}
    </LongList>
  ) : (
    <EmptyStateView message={text(empty)} />
  );
  return (
    <BrandScaffold
      title={text(title)}
      showBackButton
      trailing={
        allItems.length > 0 && (
          <IconButton
            icon="assets/images/icons/shared/icon_list.svg"
            mirrorInRtl
            label={text('labelFilterTranslated')}
            onTap={() => void changeFilter()}
          />
        )
      }
      bodyMaxWidth={900}
      scrollBody={allItems.length ? list : nothing}
    />
  );
}
