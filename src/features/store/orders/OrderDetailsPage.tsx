/*
 * Shows a single order, which arrives whole as the arguments of the route, so nothing is loaded
 * here. A box with status, number, day and tracking row comes first, then the ordered items, then
 * the costs. Of the two sums an order carries, total is shown as the subtotal and final_total as
 * the total.
 */
import type { StoreOrder } from '#data/models/store.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import css from './OrderDetailsPage.module.css';
import { OrderStatusChip } from './OrderStatusChip.tsx';
import { PaymentSummaryCard } from './PaymentSummaryCard.tsx';
import { orderedItem, StoreItemList } from './StoreItemList.tsx';
import { TrackOrderRow } from './TrackOrderRow.tsx';
import { useOrderTexts } from './useOrderTexts.ts';

/**
 * The view can be named before it is declared, since function declarations are hoisted. As a const
 * it would not be ready yet.
 */
export default page('/orderDetail', { view: OrderDetailsPage });

function OrderDetailsPage({ args: order }: { args: StoreOrder }) {
  const { text } = useTexts();
  const { numberAndDay } = useOrderTexts(order);
  return (
    <BrandScaffold
      title={text('orderDetails')}
      showBackButton
      bodyMaxWidth={900}
      scrollBody={
        <div className="column16">
          <RoundedBox padded className={css.state}>
            <OrderStatusChip order={order} />
            <p>{numberAndDay}</p>
            {order.tracking_link && <TrackOrderRow link={order.tracking_link} />}
          </RoundedBox>
          <StoreItemList items={order.order_items.map(orderedItem)} />
          <PaymentSummaryCard
            currency={order.currency}
            subtotal={order.total}
            shipping={order.shipping}
            total={order.final_total}
          />
        </div>
      }
    />
  );
}
