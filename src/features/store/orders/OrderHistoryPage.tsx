/*
 * Lists the orders of the user. The route creates the cubit from the registered services and
 * starts its load, and the view redraws from the state of that cubit. A tap on a card records an
 * event and pushes the details page with the same order object, so that page needs no request of
 * its own.
 */
import { useHolder } from '#core/useHolder.ts';
import type { StoreOrder } from '#data/models/store.ts';
import { OrderRecorder } from '#features/store/checkout/OrderRecorder.ts';
import { StoreRepository } from '#features/store/StoreRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { OrderCard } from './OrderCard.tsx';
import { OrderHistoryCubit } from './OrderHistoryCubit.ts';

export default page('/home/orderHistory', {
  holders: () => ({
    history: new OrderHistoryCubit({
      store: get(StoreRepository),
      recorder: get(OrderRecorder),
      analytics: get(AnalyticsService),
    }),
  }),
  // Nobody waits for this promise; the view learns the outcome from the state of the cubit.
  start: ({ history }) => void history.load(),
  view: OrderHistoryPage,
});

function OrderHistoryPage({ history }: { history: OrderHistoryCubit }) {
  const { text } = useTexts();
  // Without content, the status view gets status and message and can call load again. An empty
  // array is truthy, so a loaded history without orders passes that check and ends at the empty
  // view.
  const { content: orders, status, message } = useHolder(history);
  return (
    <BrandScaffold
      title={text('orderHistory')}
      showBackButton
      scrollBody={
        !orders ? (
          <LoadStatusView status={status} message={message} onTryAgain={history.load} />
        ) : orders.length ? (
          <ItemList>
            {orders.map(order => (
              <OrderCard key={order.id} order={order} onTap={() => openOrder(order)} />
            ))}
          </ItemList>
        ) : (
          <EmptyStateView message={text('order_history')} />
        )
      }
    />
  );
}

function openOrder(order: StoreOrder): void {
  get(AnalyticsService).executeEvent('orderHistoryDetailsViewed');
  void get(NavigationService).pushRoute('/orderDetail', order);
}
