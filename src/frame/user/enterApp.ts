import type { LegalContent } from '#data/models/legalContent.ts';
import type { UserProfile } from '#data/models/user.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { vehicleModelParams } from '#frame/analytics/vehicleModelParams.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { text } from '#l10n/texts.ts';
import { UserDataCubit } from './UserDataCubit.ts';
import { UserRepository } from './UserRepository.ts';

/** Takes over a user who has just signed in. The app works in his country unless it has one already. */
export async function signInUser(user: UserProfile): Promise<void> {
  await get(UserRepository).storeLoggedInId(user.id);
  get(UserDataCubit).setSignedInUser(user.id, user);
  void get(LocationDataCubit).settleAppCountry().then(identifyUser);
}

const events = {
  splash: {
    terms: 'splashTermsConditionScreenViewed',
    vehicle: 'splashAddVehicleScreenViewed',
    interests: 'splashAddInterestScreenViewed',
    home: 'splashHomeScreenViewed',
  },
  login: {
    terms: 'loginTermsConditionScreenViewed',
    vehicle: 'loginAddVehicleScreenViewed',
    // No slip: the reports are agreed on like this.
    interests: 'loginAddVehicleScreenViewed',
    home: 'loginHomeScreenViewed',
  },
} as const;

/** Leads a signed-in user to what he still has to do, else home. `terms` are those in force, if known. */
export function openNextScreen(terms: LegalContent | null, from?: keyof typeof events): void {
  const navigation = get(NavigationService);
  const { user } = get(UserDataCubit).state;
  const log = (screen: keyof (typeof events)['splash'], parameters = {}) =>
    from && get(AnalyticsService).executeEvent(events[from][screen], parameters);

  if (terms && terms.version !== null && terms.version !== user.terms_version) {
    log('terms');
    navigation.goToRoute('/legalContent', {
      content: terms,
      title: text('termsConditionsTitle'),
      isToBeAccepted: true,
    });
  } else if (!user.cars.length && !user.model) {
    log('vehicle');
    navigation.goToRoute('/addCar', 'noCar');
  } else if (!hasInterests(user)) {
    log('interests');
    navigation.goToRoute('/addInterest');
  } else {
    log('home', vehicleModelParams((user.currentCar?.model ?? user.model)?.family));
    openHome();
  }
}

export const openHome = (): void =>
  get(NavigationService).goToRoute('/home', { showTutorial: !preferences.flag('dont_show_tutorial') });

/** Where there is nothing to choose from, nobody has to. */
export function hasInterests({ general_interests, driving_experience_interests }: UserProfile): boolean {
  const { generalInterests, drivingInterests } = get(AppDataCubit).state;
  const isAnswered = (chosen: readonly unknown[], all: readonly unknown[] | null) =>
    chosen.length > 0 || all?.length === 0;
  return isAnswered(general_interests, generalInterests) && isAnswered(driving_experience_interests, drivingInterests);
}

/** Tells the analytics service who uses the app, as far as he allows it. */
export function identifyUser(): void {
  const { isSignedIn, state } = get(UserDataCubit);
  if (!isSignedIn) return;
  const country = get(LocationDataCubit).effectiveAppCountry?.name ?? 'Country not found';
  const { currentLanguage } = get(LanguageCubit).state;
  get(AnalyticsService).setFireBaseUserId(country, currentLanguage, String(state.loggedInID));
}
