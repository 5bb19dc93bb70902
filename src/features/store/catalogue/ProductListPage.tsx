/*
 * Shows one list of the store as a grid of cards that grows while the user scrolls. The route's
 * `start` asks for the first page; further ones are asked for by the marker at the end of the list
 * or by the retry button. All of these go through `loadMore` of the one cubit, whose state the
 * view draws. A tapped card leads to the details page.
 */
import { upperCaseName } from '#core/upperCase.ts';
import { useHolder } from '#core/useHolder.ts';
import { ProductType, RequestStatus } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ProductListArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ResponsiveGrid } from '#ui/controls/layout/ResponsiveGrid.tsx';
import { EndOfList } from '#ui/controls/lists/LongList.tsx';
import { ImageTitleCard } from '#ui/controls/pictures/ImageTitleCard.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { loadCataloguePage } from './loadCataloguePage.ts';
import { type CatalogueEntry, ProductListCubit } from './ProductListCubit.ts';
import { StorePageFrame } from './StorePageFrame.tsx';

export default page('/home/productList', {
  // The cubit knows page numbers only. Which list they belong to is bound here, from the arguments
  // of the route.
  holders: (list: ProductListArgs) => ({ products: new ProductListCubit(page => loadCataloguePage(list, page)) }),
  start: ({ products }, { type }) => {
    // Browsing a model's accessories has no event here: `loadCataloguePage` sends that one itself,
    // once they have arrived.
    if (type === ProductType.accessories) get(AnalyticsService).executeEvent('accessoryViewItemList');
    if (type === ProductType.collection) get(AnalyticsService).executeEvent('categoryViewItemList');
    void products.loadMore();
  },
  view: ProductListPage,
});

function ProductListPage({ products, args }: { products: ProductListCubit; args: ProductListArgs }) {
  const { text } = useTexts();
  const { entries, isLastPage, status, message } = useHolder(products);
  // Below the cards stands one thing at a time. While the last request is running or has failed,
  // its status comes first, so a failed page 3 offers a retry beneath the entries of pages 1 and
  // 2. After a success the marker asks for more, with the number of entries as its key, so that a
  // page that added some gets a fresh marker. The empty view needs a last page and no entries.
  return (
    <StorePageFrame title={upperCaseName(args.title)}>
      <ResponsiveGrid columns={2}>
        {entries.map(entry => (
          <ImageTitleCard
            key={entry.id}
            title={entry.name}
            keepTitleCase
            picture={entry.picture}
            aspectRatio={16 / 9}
            onTap={() => openDetails(args, entry)}
          />
        ))}
      </ResponsiveGrid>
      {status !== RequestStatus.completedWithSuccess ? (
        <LoadStatusView status={status} message={message} onTryAgain={() => void products.loadMore()} />
      ) : !isLastPage ? (
        <EndOfList key={entries.length} onNear={() => void products.loadMore()} />
      ) : (
        !entries.length && (
          <EmptyStateView
            message={text(args.type === ProductType.collection ? 'noContentAvailable' : 'emptyAccessoriesMessage')}
          />
        )
      )}
    </StorePageFrame>
  );
}

function openDetails({ id, type, title }: ProductListArgs, { accessory, ...entry }: CatalogueEntry): void {
  if (accessory) get(AnalyticsService).executeEvent('exploreAccessoriesDetailsScreenViewed');
  // An accessory travels as a whole, with the id of the list's vehicle; a product travels by its
  // own id. In a list with id 5, accessory 31 gives `id: 5`, product 31 gives `id: 31`.
  void get(NavigationService).pushRoute('/productDetails', {
    id: accessory ? id : entry.id,
    type,
    listName: title,
    accessory,
  });
}
