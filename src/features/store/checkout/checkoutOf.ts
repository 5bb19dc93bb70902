import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import type { Cart } from '#data/models/store.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { CheckoutCubit } from './CheckoutCubit.ts';
import { OrderRecorder } from './OrderRecorder.ts';
import { openPaymentPage } from './openPaymentPage.ts';

export const checkoutOf = (cart: Cart): CheckoutCubit =>
  new CheckoutCubit(
    {
      cart: get(CartCubit),
      otp: get(OtpRepository),
      recorder: get(OrderRecorder),
      navigation: get(NavigationService),
      confirmPhone: async (request, remainingTime) => {
        const message = text('otpMessagePhone');
        return Boolean(await showOtpSheet({ purpose: 'addressPhone', request, remainingTime, message }));
      },
      openPayment: openPaymentPage,
    },
    cart,
  );
