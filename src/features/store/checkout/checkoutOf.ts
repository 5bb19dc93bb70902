/*
 * Makes a new checkout for the given basket on each call. The basket holder, the recorder and the
 * navigation are fetched from the locator only then, so they have to be registered before the
 * first call.
 */
import { confirmAddressPhone } from '#blocks/addresses/confirmAddressPhone.ts';
import type { Cart } from '#data/models/store.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { CheckoutCubit } from './CheckoutCubit.ts';
import { OrderRecorder } from './OrderRecorder.ts';
import { openPaymentPage } from './openPaymentPage.ts';

export const checkoutOf = (cart: Cart): CheckoutCubit =>
  new CheckoutCubit(
    {
      cart: get(CartCubit),
      recorder: get(OrderRecorder),
      navigation: get(NavigationService),
      confirmPhone: confirmAddressPhone,
      openPayment: openPaymentPage,
    },
    cart,
  );
