/*
 * Registers the holder of the read marks, fed by the chosen location, and clears the marks on
 * sign-out.
 */
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { resetOnSignOut } from '#frame/signOut.ts';
import { NewsOffersDataCubit } from './NewsOffersDataCubit.ts';

registerSingle(NewsOffersDataCubit, () => new NewsOffersDataCubit(get(LocationDataCubit)));

resetOnSignOut(() => get(NewsOffersDataCubit).clearReadMarks());
