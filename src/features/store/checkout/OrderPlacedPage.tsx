/*
 * Shows that the order went through, what it contains and where it goes, with a button that leads
 * to the home page. All of it is read from the order in the route's arguments and nothing is
 * loaded here, so whoever opens the route has to pass a complete `StoreOrder`.
 */
import { AddressCard } from '#blocks/addresses/AddressCard.tsx';
import type { StoreOrder } from '#data/models/store.ts';
import { OrderCard } from '#features/store/orders/OrderCard.tsx';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { ShowroomCard } from './ShowroomCard.tsx';

/**
 * The component is declared further down; a function declaration is hoisted, so it can be used
 * here already.
 */
export default page('/order_success_screen', { view: OrderPlacedPage });

/** Confirms an order that has been paid. */
function OrderPlacedPage({ args: order }: { args: StoreOrder }) {
  const { text } = useTexts();
  // A delivery address takes precedence over a showroom. An order with neither ends with its own
  // card.
  return (
    <BrandScaffold
      scrollBody={
        <ItemList>
          <StatusMessageCard title={text('orderPlacementTitle')} message={text('orderPlacementDescription')} />
          <OrderCard order={order} />
          {order.delivery_address ? (
            <AddressCard address={order.delivery_address} />
          ) : (
            order.showroom && <ShowroomCard showroom={order.showroom} />
          )}
        </ItemList>
      }
      bottomPanel={
        <BottomActionPanel
          primaryText={text('backToHomeTitle')}
          onPrimary={() => get(NavigationService).goToRoute('/home')}
        />
      }
    />
  );
}
