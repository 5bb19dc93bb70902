import { useEffect } from 'react';
import { useHolderListener } from '#core/useHolder.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { tour } from '#ui/tutorial/tour.ts';
import { keepBasketCountry } from './keepBasketCountry.ts';

/** Lets home and basket follow the user's vehicle and country, and tells him when he has left those that are served. */
export function useHomeContext(): void {
  useHolderListener(get(UserDataCubit), followContext);
  useHolderListener(get(LocationDataCubit), () => {
    followContext();
    askAboutPlace();
  });
  useHolderListener(tour, askAboutPlace);
  // It may have been found out while the app started.
  useEffect(askAboutPlace, []);
}

/** The tour covers the page, so the questions follow it. */
function askAboutPlace(): void {
  if (tour.state.length) return;
  void offerCountriesWhenOutside();
  void keepBasketCountry();
}

function followContext(): void {
  if (get(UserDataCubit).isSignedIn) void get(HomeSectionsCubit).follow();
}

async function offerCountriesWhenOutside(): Promise<void> {
  if (!get(LocationDataCubit).takeOutOfRegionNews()) return;
  const isWanted = await showConfirmationDialog({
    title: text('locationChangeAlertTitle'),
    message: text('locationChangeAlertDescription'),
    proceedText: text('location'),
  });
  if (isWanted) await get(NavigationService).pushRoute('/location_home');
}
