/*
 * Draws one order as a card in two forms, chosen by whether a tap handler comes along. With one,
 * the card shows the status, the total and a button with number and day; without one, just number
 * and total. Thumbnails and the tracking row follow in both forms, where the order has pictures or
 * a link.
 */
import { amountText } from '#blocks/basket/prices.ts';
import type { StoreOrder } from '#data/models/store.ts';
import { CardButton } from '#ui/controls/cards/CardButton.tsx';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { PhotoThumbnailStrip } from '#ui/controls/pictures/PhotoThumbnailStrip.tsx';
import css from './OrderCard.module.css';
import { OrderStatusChip } from './OrderStatusChip.tsx';
import { TrackOrderRow } from './TrackOrderRow.tsx';
import { useOrderTexts } from './useOrderTexts.ts';

interface OrderCardProps {
  order: StoreOrder;
  /** Makes it one of a list, which also tells when it was placed and how far it is. */
  onTap?: () => void;
}

export function OrderCard({ order, onTap }: OrderCardProps) {
  const { number, numberAndDay } = useOrderTexts(order);
  // Items without an image drop out, as flatMap flattens the empty array: three items, one of them
  // without, give two thumbnails.
  const pictures = order.order_items.flatMap(({ image, product_name }) =>
    image ? { url: image, label: product_name } : [],
  );
  // Used by both forms. The bdi keeps the direction of the amount apart from the text around it.
  const total = <bdi className="text7">{amountText(order.final_total, order.currency)}</bdi>;
  return (
    <RoundedBox padded className={css.card}>
      {onTap ? (
        <>
          <div className={css.row}>
            <OrderStatusChip order={order} />
            {total}
          </div>
          <CardButton className={css.open} onTap={onTap}>
            {numberAndDay}
          </CardButton>
        </>
      ) : (
        <div className={css.row}>
          {number}
          {total}
        </div>
      )}
      {pictures.length > 0 && <PhotoThumbnailStrip photos={pictures} />}
      {order.tracking_link && (
        <div className={css.track}>
          <DividerLine />
          <TrackOrderRow link={order.tracking_link} />
        </div>
      )}
    </RoundedBox>
  );
}
