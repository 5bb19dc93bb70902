/*
 * Draws a button with the number of items in the basket, kept current by the shared cart state. A
 * tap starts openBasket and hands its promise to the page cover.
 */
import { useHolder } from '#core/useHolder.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { pageCover } from '#frame/pageCover.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CountButton } from '#ui/controls/badges/CountButton.tsx';
import { openBasket } from './openBasket.tsx';

/** Counts what lies in the basket and opens it, in countries with an online store. */
export function CartBadge() {
  const { text } = useTexts();
  const count = useHolder(get(CartCubit), state => state.totalItems);
  const location = get(LocationDataCubit);
  // A country that isn't known, or whose entry lacks the flag, counts as one without a store.
  const isSoldOnline = useHolder(location, () => location.effectiveAppCountry?.buy_online === true);
  // Stands below the hooks, since React needs them to run in the same order on each render.
  if (!isSoldOnline) return null;
  return (
    <CountButton
      count={count}
      icon="assets/images/icons/icon_cart_bag_vsm.svg"
      label={text('basketTitle')}
      onTap={() => void pageCover.during(openBasket())}
    />
  );
}
