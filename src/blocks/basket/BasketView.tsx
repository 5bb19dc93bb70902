/*
 * Shows the cart held by the cart cubit and sends each change back through it, so the lines redraw
 * from the cubit's state rather than from a copy. Requests share one busy flag and one way of
 * reporting failures. Going on to the checkout first has the cart reviewed and then hands the
 * reviewed cart to the order page. The same view serves as a page and as a dialog, which differ in
 * their buttons and in when they close.
 */
import { useEffect, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import type { Cart, CartLineItem } from '#data/models/store.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { listText } from '#l10n/listText.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { ResponsiveGrid } from '#ui/controls/layout/ResponsiveGrid.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { BasketTotalBar } from './BasketTotalBar.tsx';
import css from './BasketView.module.css';
import { commerceItemOf, saleOfCart } from './commerceItems.ts';
import { linePriceText, lineSavedText } from './prices.ts';
import { QuantityButton } from './QuantityButton.tsx';
import { StoreItemCard } from './StoreItemCard.tsx';

interface BasketViewProps {
  /**
   * In a dialog a close button replaces the back button, and the dialog is closed before the
   * checkout opens.
   */
  isDialog?: boolean;
  onClose: () => void;
}

/** What the user is about to buy. He changes it here, and goes on to the checkout. */
export function BasketView({ isDialog, onClose }: BasketViewProps) {
  const { text } = useTexts();
  const basket = get(CartCubit);
  const cart = useHolder(basket, state => state.cart);
  const [isBusy, setBusy] = useState(false);
  // A removed line is gone at once; if that fails, it comes back.
  const [removed, setRemoved] = useState<CartLineItem | null>(null);
  // The empty dependency list ties this to the view's appearing, so later changes of the cart
  // aren't logged as new views. Without a cart at that moment nothing is logged.
  useEffect(() => {
    const { cart } = get(CartCubit).state;
    if (cart) get(AnalyticsService).logViewCartEvent(saleOfCart(cart));
  }, []);

  // Runs a request behind the loading state and shows the message of a failure. Callers get the
  // value, or null after a failure, and needn't report anything themselves.
  const during = async <Value,>(request: Promise<ApiResult<Value>>): Promise<Value | null> => {
    setBusy(true);
    const result = await request;
    setBusy(false);
    if (!result.ok) showToastMessage(result.failure.message);
    return result.ok ? result.value : null;
  };
  const remove = async (line: CartLineItem) => {
    reportRemoval(line);
    // Hides the line before the backend has answered.
    setRemoved(line);
    await during(basket.remove(line));
    // Runs after success and failure alike. By then a removed line is expected to be missing from
    // the cubit's cart, while one that could not be removed shows again.
    setRemoved(null);
    // Reads the cubit directly, because the cart of this closure is the one from before the
    // removal. An empty basket closes the view.
    if (!basket.state.cart?.line_items?.length) onClose();
  };
  const proceed = async () => {
    if (cart) get(AnalyticsService).logBeginCheckoutEvent(saleOfCart(cart));
    // Has to be taken before the request, as it marks the place the user is at now. If he has
    // moved on while the review was running, the checkout must not open over another page.
    const isStillHere = get(NavigationService).watchPlace();
    const reviewed = await during(basket.review());
    // Passes on the cart that the review answered, not the one drawn here, which may be older.
    if (reviewed && isStillHere()) openCheckout(reviewed, { leave: onClose, isDialog });
  };

  // Leaves out the line being removed. When it was the last one, this list is empty while the
  // removed line is still set, so the grid stays instead of the empty message flashing up, and the
  // button to proceed is disabled.
  const lines = cart?.line_items?.filter(({ id }) => id !== removed?.id) ?? [];
  return (
    <BrandScaffold
      title={text('basketTitle')}
      showBackButton={!isDialog}
      showCloseButton={isDialog}
      onClose={onClose}
      isLoading={isBusy}
      bodyMaxWidth={900}
      scrollBody={
        lines.length || removed ? (
          <ResponsiveGrid columns={2}>
            {lines.map(line => (
              <BasketLine
                key={line.id}
                line={line}
                onQuantity={quantity => void during(basket.changeQuantity(line, quantity))}
                onRemove={() => void remove(line)}
              />
            ))}
          </ResponsiveGrid>
        ) : (
          <EmptyStateView message={text('basketEmptyMessage')} />
        )
      }
      bottomPanel={
        <BasketTotalBar summary={cart?.additional_information ?? null}>
          <p className={css.warning}>{text('cartWarningMessage')}</p>
          <PrimaryButton label={text('proceedEnglish')} enabled={lines.length > 0} onPressed={() => void proceed()} />
        </BasketTotalBar>
      }
    />
  );
}

interface BasketLineProps {
  line: CartLineItem;
  onQuantity: (quantity: number) => void;
  onRemove: () => void;
}

/**
 * Draws one line of the cart and leaves changes to its callbacks. A quantity that is missing is
 * shown as 1, and a fault the backend reports for the line appears at its end.
 */
function BasketLine({ line, onQuantity, onRemove }: BasketLineProps) {
  const { text } = useTexts();
  const { product, quantity, error_message: fault } = line;
  const name = product?.product_title ?? '';
  const saved = lineSavedText(line);
  // A variation of nothing but blanks becomes an empty text, which leaves out the size.
  const size = product?.variation?.trim();
  // Goes into the labels of the quantity and delete buttons, so that a screen reader tells apart
  // the same buttons of different lines.
  const spokenName = listText([name, size]);
  return (
    <StoreItemCard
      picture={product?.image_link ?? null}
      name={name}
      price={linePriceText(line)}
      saved={saved && text('savedAmountText', saved)}
    >
      <QuantityButton
        label={listText([text('quantity', quantity ?? 1), spokenName])}
        quantity={quantity ?? 1}
        maximum={product?.quantity ?? null}
        onChosen={onQuantity}
      />
      {size && <span>{text('sizeText', size)}</span>}
      <span className={css.remove}>
        <IconButton
          icon="assets/images/icons/manage_profile/ic_delete.svg"
          label={`${text('btnDelete')}: ${spokenName}`}
          onTap={onRemove}
        />
      </span>
      {fault && <span className={css.fault}>{fault}</span>}
    </StoreItemCard>
  );
}

function reportRemoval({ id, product }: CartLineItem): void {
  // Without a product there is nothing to describe in the event, so the line is removed
  // unreported.
  if (!product) return;
  const item = commerceItemOf(product, { item_id: String(product.id), quantity: product.quantity });
  get(AnalyticsService).logDeleteEvent({ item_list_id: String(id), items: [item] });
}

function openCheckout(cart: Cart, { leave, isDialog }: { leave: () => void; isDialog?: boolean }): void {
  // The review may answer a cart without lines. There is nothing to order then, so the user gets a
  // message and the basket closes.
  if (!cart.line_items?.length) {
    showToastMessage(text('somethingWentWrong'));
    leave();
    return;
  }
  // The dialog goes first, so that it doesn't lie over the order page. As a page, the basket stays
  // beneath and the user can come back to it.
  if (isDialog) leave();
  void get(NavigationService).pushRoute('/order_summary_page', cart);
}
