/*
 * Collects what a request for contacts depends on: language, country, vehicle and user. It reads
 * everything at the moment of the call, so a caller that needs current values has to call it
 * again.
 */
import type { ContactCentreContext } from '#features/services/CustomerServicesRepository.ts';
import { buildUserContextParams } from '#frame/home/HomeSectionsCubit.ts';
import { helpingCountry } from '#frame/location/helpingCountry.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { requestLanguageCode } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** Somebody who is still registering gets contacts also while the app has no country. */
export function contactCentreContext(isRegistering: boolean): ContactCentreContext {
  const { isSignedIn, state } = get(UserDataCubit);
  // During registration a missing helping country becomes id 1, so the request still names a
  // country. Otherwise the id is passed on as the location cubit gives it.
  const countryId = isRegistering ? (helpingCountry()?.id ?? 1) : get(LocationDataCubit).effectiveAppCountryId;
  return {
    locale: requestLanguageCode(),
    country_id: countryId,
    car_id: isSignedIn ? buildUserContextParams(state.user, null).car_id : null,
    user_id: isSignedIn ? state.user.id : null,
  };
}
