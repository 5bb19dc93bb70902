/*
 * Registers the repository and the order recorder of the store, and loads the registrations for
 * addresses. Both are given as factories, which look up their collaborators through get when they
 * run, not while this module is read.
 */
import '#blocks/addresses/register.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { OrderRecorder } from './checkout/OrderRecorder.ts';
import { tellOfOrder } from './checkout/tellOfOrder.ts';
import { StoreRepository } from './StoreRepository.ts';

registerSingle(
  StoreRepository,
  () => new StoreRepository(get(ApiClient), get(LocationDataCubit), get(CountryDataCubit)),
);
// Telling the user is passed in as a function, tellOfOrder, beside the services.
registerSingle(OrderRecorder, () => {
  return new OrderRecorder({
    store: get(StoreRepository),
    cart: get(CartCubit),
    user: get(UserDataCubit),
    tell: tellOfOrder,
  });
});
