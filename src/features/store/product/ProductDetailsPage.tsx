/*
 * Shows one product with its pictures, facts and actions, either for sale or, where the route
 * brings an accessory, only to be asked about. The route creates the cubit, and start loads the
 * product unless it came along. The view follows the cubit: with a selected product it draws the
 * columns, otherwise the state of the load, and the action button calls addToBasket or
 * requestMoreInfo.
 */
import { CartBadge } from '#blocks/basket/CartBadge.tsx';
import { useHolder } from '#core/useHolder.ts';
import { ProductType, RequestStatus } from '#data/models/enumerations.ts';
import { StoreRepository } from '#features/store/StoreRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { get } from '#frame/locator.ts';
import type { CatalogueRouteArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { pageCover } from '#frame/pageCover.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { useTapShield } from '#ui/pages/useTapShield.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { ProductActionRow } from './ProductActionRow.tsx';
import { ProductDetailsCubit } from './ProductDetailsCubit.ts';
import css from './ProductDetailsPage.module.css';
import { ProductImageCarousel } from './ProductImageCarousel.tsx';
import { ProductInfo } from './ProductInfo.tsx';

export default page('/productDetails', {
  // Creating the cubit requests nothing; that waits for start.
  holders: (args: CatalogueRouteArgs) => {
    const surroundings = { store: get(StoreRepository), cart: get(CartCubit), analytics: get(AnalyticsService) };
    return { details: new ProductDetailsCubit(args, surroundings) };
  },
  start: ({ details }, { type, accessory }) => {
    // The accessory is the selected product already, and a load would replace it with the first
    // result. The events below are skipped for it as well.
    if (accessory) return;
    const isCollection = type === ProductType.collection;
    get(AnalyticsService).executeEvent(isCollection ? 'categoryViewItem' : 'accessoryViewItem');
    void details.load();
  },
  view: ProductDetailsPage,
});

function ProductDetailsPage({ details, args }: { details: ProductDetailsCubit; args: CatalogueRouteArgs }) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  // Nothing on the page shows answers; it changes with each finished request, failed ones
  // included, and serves the tap shield.
  const { selected, quantity, isBusy, answers } = useHolder(details);
  // Two quick taps are one, however quick the answer is.
  useTapShield(answers);
  // Joined with isBusy below, so either one makes the page show as loading.
  const isCovered = useHolder(pageCover);
  // Decides the form of the whole page. When false, the quantity goes down as null, which turns
  // the action row into a request for information, and ProductInfo leaves out price, stock and
  // sizes.
  const isForSale = !args.accessory;
  // Null while no product is selected, so there is nothing to press during a load. The same
  // element has two places, the column beside the pictures or, in the compact layout, the bottom
  // panel, and is drawn in just one of them.
  const actions = selected && (
    <ProductActionRow
      product={selected}
      quantity={isForSale ? quantity : null}
      onQuantity={details.chooseQuantity}
      onAction={() => void (isForSale ? details.addToBasket() : details.requestMoreInfo())}
    />
  );
  return (
    <BrandScaffold
      title={text(args.type === ProductType.collection ? 'collectionDetailsTitle' : 'accessoryDetailsTitle')}
      showBackButton
      trailing={<CartBadge />}
      isLoading={isBusy || isCovered}
      bodyMaxWidth={1100}
      scrollBody={
        selected ? (
          <div className={css.columns}>
            <ProductImageCarousel product={selected} />
            <div className="column24">
              <ProductInfo details={details} product={selected} isForSale={isForSale} />
              {!isCompactLayout && actions}
            </div>
          </div>
        ) : (
          <NoProduct details={details} />
        )
      }
      bottomPanel={isCompactLayout && actions && <BottomActionPanel content={actions} />}
    />
  );
}

/**
 * Stands in while no product is selected.
 */
function NoProduct({ details }: { details: ProductDetailsCubit }) {
  const { text } = useTexts();
  const { status, message } = useHolder(details);
  // Success without a product means that the list came back empty, so no retry is offered. The
  // other statuses go to the view that can call load again.
  return status === RequestStatus.completedWithSuccess ? (
    <EmptyStateView message={text('noContentAvailable')} />
  ) : (
    <LoadStatusView status={status} message={message} onTryAgain={details.load} />
  );
}
