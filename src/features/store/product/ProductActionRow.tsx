/*
 * Shows the controls for acting on a product. A quantity brings the quantity button, with the
 * product's own quantity as its maximum, and the label for adding to the basket; null leaves just
 * a button that asks for information. Nothing is kept here, as both choices go back through
 * callbacks.
 */
import { QuantityButton } from '#blocks/basket/QuantityButton.tsx';
import type { StoreProduct } from '#data/models/store.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import css from './ProductActionRow.module.css';

interface ProductActionRowProps {
  product: StoreProduct;
  /** None for what isn't sold here. */
  quantity: number | null;
  onQuantity: (quantity: number) => void;
  /**
   * Runs under either label; the owner decides what it does.
   */
  onAction: () => void;
}

/** Buys a product, or asks to be called back about it. */
export function ProductActionRow({ product, quantity, onQuantity, onAction }: ProductActionRowProps) {
  const { text } = useTexts();
  return (
    <div className={css.row}>
      {quantity !== null && (
        <QuantityButton
          label={text('quantity', quantity)}
          quantity={quantity}
          maximum={product.quantity}
          onChosen={onQuantity}
        />
      )}
      <PrimaryButton label={text(quantity === null ? 'btnRequestMoreInfo' : 'addToBasket')} onPressed={onAction} />
    </div>
  );
}
