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

/** What the app takes over from a user who has just signed in. It works in his country unless it has one already. */
export function takeOverUser(user: UserProfile): void {
  const holder = get(UserDataCubit);
  holder.setSignedInUser(user.id, user);
  const settled = get(LocationDataCubit).settleAppCountry();
  void settled.then(() => holder.state.loggedInID === user.id && identifyUser());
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
    navigation.goToRoute('/home', { showTutorial: !preferences.flag('dont_show_tutorial') });
  }
}

/** Where there is nothing to choose from, nobody has to. */
export function hasInterests({ general_interests, driving_experience_interests }: UserProfile): boolean {
  const { generalInterests, drivingInterests } = get(AppDataCubit).state;
  const isAnswered = (chosen: readonly unknown[], all: readonly unknown[] | null) =>
    chosen.length > 0 || all?.length === 0;
  return isAnswered(general_interests, generalInterests) && isAnswered(driving_experience_interests, drivingInterests);
}

/** Tells the analytics service who uses the app, as far as he allows it. */
export function identifyUser(): void {
  const country = get(LocationDataCubit).effectiveAppCountry?.name ?? 'Country not found';
  const { currentLanguage } = get(LanguageCubit).state;
  get(AnalyticsService).setFireBaseUserId(country, currentLanguage, String(get(UserDataCubit).state.loggedInID));
}
