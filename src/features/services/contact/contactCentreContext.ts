import type { ContactCentreContext } from '#features/services/CustomerServicesRepository.ts';
import { buildUserContextParams } from '#frame/home/HomeSectionsCubit.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** Somebody who is still registering is helped by the importer's home country unless the app has one. */
export function contactCentreContext(isRegistering: boolean): ContactCentreContext {
  const { isSignedIn, state } = get(UserDataCubit);
  const country = get(LocationDataCubit).effectiveAppCountry;
  const home = get(CountryDataCubit).state.countries?.find(({ code }) => code === 'AE');
  return {
    locale: requestLanguageCode(),
    country_id: country?.id ?? (isRegistering ? (home?.id ?? 1) : -1),
    car_id: isSignedIn ? buildUserContextParams(state.user, null).car_id : null,
    user_id: isSignedIn ? state.user.id : null,
  };
}
