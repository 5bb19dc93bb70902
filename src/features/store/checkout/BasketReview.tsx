/*
 * Lists the lines of a basket above a bar with its total, as a page or as a dialog. The one
 * component serves both: with `onClose` it has a close button, without it a back button.
 */
import { BasketTotalBar } from '#blocks/basket/BasketTotalBar.tsx';
import type { Cart } from '#data/models/store.ts';
import { basketItem, StoreItemList } from '#features/store/orders/StoreItemList.tsx';
import { useTexts } from '#l10n/useTexts.ts';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';

interface BasketReviewProps {
  cart: Cart;
  /** Closes it where it is a dialog. */
  onClose?: () => void;
}

/** What is about to be ordered, to look at only. */
export function BasketReview({ cart, onClose }: BasketReviewProps) {
  const { text } = useTexts();
  // A basket without `line_items` shows as an empty list.
  return (
    <BrandScaffold
      title={text('viewBasket')}
      showBackButton={!onClose}
      showCloseButton={Boolean(onClose)}
      onClose={onClose}
      bodyMaxWidth={900}
      scrollBody={<StoreItemList items={(cart.line_items ?? []).map(basketItem)} />}
      bottomPanel={<BasketTotalBar summary={cart.additional_information} />}
    />
  );
}

/**
 * `useCloseModal` is a hook, so it has to be called while this renders, not when the button is
 * tapped.
 */
export const BasketReviewDialog = ({ cart }: { cart: Cart }) => <BasketReview cart={cart} onClose={useCloseModal()} />;
