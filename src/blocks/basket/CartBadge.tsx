import { useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CountButton } from '#ui/controls/badges/CountButton.tsx';
import { Spinner } from '#ui/controls/Spinner.tsx';
import css from './CartBadge.module.css';
import { openBasket } from './openBasket.tsx';

/** Counts what lies in the basket and opens it, in countries with an online store. */
export function CartBadge() {
  const { text } = useTexts();
  const count = useHolder(get(CartCubit), state => state.totalItems);
  const location = get(LocationDataCubit);
  const isSoldOnline = useHolder(location, () => location.effectiveAppCountry?.buy_online === true);
  const [isOpening, setOpening] = useState(false);
  if (!isSoldOnline) return null;

  const open = async () => {
    setOpening(true);
    await openBasket();
    setOpening(false);
  };
  return (
    <>
      <CountButton
        count={count}
        icon="assets/images/icons/icon_cart_bag_vsm.svg"
        label={text('basketTitle')}
        isDisabled={isOpening}
        onTap={() => void open()}
      />
      {isOpening && (
        <div className={css.cover}>
          <Spinner />
        </div>
      )}
    </>
  );
}
