import { leaveBasketBehind } from '#blocks/basket/leaveBasketBehind.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { text } from '#l10n/texts.ts';

let isAsking = false;

/** The device may be found in another country than that of the basket: the user keeps the one or the other. */
export async function keepBasketCountry(): Promise<void> {
  const location = get(LocationDataCubit);
  const country = location.effectiveAppCountry;
  if (isAsking || !country) return;
  isAsking = true;
  const question = [
    text('cartMessageBody1'),
    text('proceed'),
    text('cartMessageBody2'),
    text('cancel'),
    text('cartMessageBody3'),
  ];
  if (!(await leaveBasketBehind(country, question.join('')))) {
    const former = get(CountryDataCubit).findCountryById(get(CartCubit).state.countryId);
    if (former) await location.setCurrentAppSelectedLocation(former);
  }
  isAsking = false;
}
