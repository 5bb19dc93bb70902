/*
 * Shows the facts about a product, with price, stock, sizes and a heading for the description only
 * where it is for sale. The product comes from the page, while the cubit just goes through to the
 * size selector. A tapped size goes to the cubit, whose new selection comes back through the page
 * as the product, so all the facts change together.
 */
import { amountText, hasDiscount, unitPrice } from '#blocks/basket/prices.ts';
import { useHolder } from '#core/useHolder.ts';
import type { StoreProduct } from '#data/models/store.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import type { ProductDetailsCubit } from './ProductDetailsCubit.ts';
import css from './ProductInfo.module.css';

interface ProductInfoProps {
  details: ProductDetailsCubit;
  product: StoreProduct;
  /** Otherwise it is only shown. */
  isForSale: boolean;
}

export function ProductInfo({ details, product, isForSale }: ProductInfoProps) {
  const { text } = useTexts();
  // This quantity is the stock, not what the user has chosen. With 5 the stock text names 5; with
  // 0, less or none the availability text takes its place.
  const { collection, product_title, quantity, availability, product_id, description } = product;
  return (
    <div className={css.info}>
      {collection && <BidiText className={css.tag}>{collection}</BidiText>}
      <BidiText as="h2" className={css.title}>
        {product_title}
      </BidiText>
      {isForSale && (
        <>
          <Price product={product} />
          <p className={css.fact}>
            {quantity && quantity > 0
              ? text('availablityStockText', quantity)
              : text('availabilityMessageText', availability ?? '')}
          </p>
        </>
      )}
      <p className={css.fact}>{text('productCodeText', product_id ?? '')}</p>
      {isForSale && product.variation?.trim() && <SizeSelector details={details} selected={product} />}
      {isForSale ? (
        <section>
          <h3 className={css.heading}>{text('description')}</h3>
          <HtmlTextView html={description ?? ''} />
        </section>
      ) : (
        <HtmlTextView html={description ?? ''} />
      )}
    </div>
  );
}

/**
 * The unit price comes first. Where hasDiscount holds, the product's price follows, struck
 * through. Each amount has its own bdi, so that neither changes the order of the other in text
 * from right to left.
 */
function Price({ product }: { product: StoreProduct }) {
  return (
    <p className={css.price}>
      <bdi>{amountText(unitPrice(product), product.currency)}</bdi>
      {hasDiscount(product) && (
        <s className={css.formerPrice}>
          <bdi>{amountText(product.price, product.currency)}</bdi>
        </s>
      )}
    </p>
  );
}

/**
 * Drawn only where the selected product has a variation that isn't blank.
 */
function SizeSelector({ details, selected }: { details: ProductDetailsCubit; selected: StoreProduct }) {
  const { text } = useTexts();
  // These are whole products, so a tap hands the cubit one of its own objects, which selectSize
  // compares by reference. The pressed button is found by id.
  const sizes = useHolder(details, state => state.sizes);
  return (
    <fieldset className={css.sizes}>
      <legend className={css.fact}>{text('sizeTitle')}</legend>
      {sizes.map(size => (
        <PlainButton
          key={size.id}
          className={css.size}
          aria-pressed={size.id === selected.id}
          onTap={() => details.selectSize(size)}
        >
          <bdi>{size.variation?.trim()}</bdi>
        </PlainButton>
      ))}
    </fieldset>
  );
}
