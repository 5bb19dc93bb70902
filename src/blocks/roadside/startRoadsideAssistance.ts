/*
 * Decides how somebody on the road gets help and sets it going: a case at the outside service, a
 * phone call or nothing. The country's setting and the sign-in choose the way. A case then needs a
 * language the service speaks, or the user's consent, and a vehicle, before the event goes to
 * RoadsideAssistanceBloc.
 */
import { showVehiclePicker } from '#blocks/vehicles/VehiclePickerSheet.tsx';
import type { CountryConfig } from '#data/models/country.ts';
import { helpingCountry } from '#frame/location/helpingCountry.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { waitForAppCountry } from '#frame/location/waitForAppCountry.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { currentTexts, text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { callPhoneNumber } from '#ui/links/openLink.ts';
import { RoadsideAssistanceBloc, type RoadsideEntry } from './RoadsideAssistanceBloc.ts';

type RoadsideWay = 'case' | 'call' | 'none';

/** How a country helps whoever has broken down. Only the outside service needs to know who that is. */
export function roadsideWayOf(country: CountryConfig | null, isSignedIn: boolean): RoadsideWay {
  // Everything but "disable" leads at least to a call: an unknown country, a missing setting, or
  // "yes" for a user who is not signed in.
  const setting = country?.rsa;
  if (setting === 'disable') return 'none';
  return setting === 'yes' && isSignedIn ? 'case' : 'call';
}

export const roadsidePhoneOf = (country: CountryConfig | null): string | undefined =>
  country?.contact?.find(({ code }) => code === 'rsa')?.phones[0];

/** Gets help for a vehicle on the road. */
export async function startRoadsideAssistance(entry: RoadsideEntry): Promise<void> {
  if (!(await waitForAppCountry())) return;
  const way = roadsideWayOf(get(LocationDataCubit).effectiveAppCountry, get(UserDataCubit).isSignedIn);
  if (way === 'call') await callPhoneNumber(roadsidePhoneOf(helpingCountry()) ?? '');
  if (way !== 'case' || !(await isLanguageFine())) return;
  const { user } = get(UserDataCubit).state;
  const { cars, currentCar } = user;
  // Null means that the user has no vehicle, and the case is opened without one. Undefined, which
  // only the picker can give, means that none was chosen, and nothing is sent.
  const [only = null] = cars;
  const vehicle =
    cars.length > 1
      ? await showVehiclePicker({ vehicles: cars, selected: currentCar, title: text('selectACar') })
      : only;
  if (vehicle !== undefined) get(RoadsideAssistanceBloc).add({ type: 'OpenRoadsideCaseEvent', user, vehicle, entry });
}

/** The service speaks English and Arabic only. */
async function isLanguageFine(): Promise<boolean> {
  if (['en', 'ar'].includes(currentTexts().locale)) return true;
  return showConfirmationDialog({ message: text('rsaLanguageWarning'), proceedText: text('ok') });
}
