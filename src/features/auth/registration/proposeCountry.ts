/*
 * Asks for leave to locate the device, hands the answer to the location cubit and proposes the
 * resulting country as the residence.
 */
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { requestLocationPermission } from '#platform/geolocation.ts';
import type { RegistrationBloc } from './RegistrationBloc.ts';

/** Most people live where they are, if they let the app know. */
export async function proposeCountry(registration: RegistrationBloc): Promise<void> {
  const location = get(LocationDataCubit);
  await location.setAutoDetectLocation(await requestLocationPermission());
  const country = location.effectiveAppCountry;
  // Looked up after the waits, so a country chosen meanwhile isn't overwritten.
  if (country && !registration.state.residenceCountry) registration.add({ type: 'CountrySelectedEvent', country });
}
