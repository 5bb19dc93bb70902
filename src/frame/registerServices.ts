/*
 * Wires the services that the whole app shares, and says what happens to them when the user comes
 * back to the app or signs out. Registration hands over factories which fetch what they need from
 * the locator, so services can refer to others that are registered further down. After a return,
 * catchUp refreshes the user first and then what depends on him. After a fetch of the profile, its
 * counts are handed to the badge and the cart by takeOverCounts.
 */
import type { UserProfile } from '#data/models/user.ts';
import { introduceApp, signOutOfProviders } from '#platform/identityProviders.ts';
import { catchUpPictures, forgetUserPictures } from '#platform/pictureCache.ts';
import { AnalyticsService } from './analytics/AnalyticsService.ts';
import { registerAnalytics } from './analytics/registerAnalytics.ts';
import { AppDataCubit } from './appData/AppDataCubit.ts';
import { LocalizationCubit, NotificationBadgeCountCubit } from './appData/numberHolders.ts';
import { ForceUpdateStatus } from './appVersion/ForceUpdateStatus.ts';
import { CartCubit } from './cart/CartCubit.ts';
import { CartRepository } from './cart/CartRepository.ts';
import { onComingBack } from './comingBack.ts';
import { appConfig } from './configuration.ts';
import { HomeRepository } from './home/HomeRepository.ts';
import { HomeSectionsCubit, homeContextOf } from './home/HomeSectionsCubit.ts';
import { ServicesMenuCubit } from './home/ServicesMenuCubit.ts';
import { AppContentLocaleLoader } from './language/AppContentLocaleLoader.ts';
import { LanguageCubit } from './language/LanguageCubit.ts';
import { LegalContentRepository } from './legal/LegalContentRepository.ts';
import { CountryDataCubit } from './location/CountryDataCubit.ts';
import { LocationDataCubit } from './location/LocationDataCubit.ts';
import { get, registerSingle } from './locator.ts';
import { NavigationService } from './navigation/NavigationService.ts';
import { ApiClient } from './network/ApiClient.ts';
import { SessionTokenStore } from './network/SessionTokenStore.ts';
import { resetOnSignOut } from './signOut.ts';
import { UserDataCubit } from './user/UserDataCubit.ts';
import { UserRepository } from './user/UserRepository.ts';

/** What the whole app shares. Features register their own services when they load. */
export function registerServices(): void {
  registerSingle(NavigationService, () => new NavigationService());
  registerSingle(SessionTokenStore, () => new SessionTokenStore());
  registerSingle(ApiClient, () => new ApiClient(get(SessionTokenStore)));
  registerSingle(UserRepository, () => new UserRepository(get(ApiClient)));
  // Needs LocationDataCubit, which is registered further down, so this factory must not run before
  // registration has got that far.
  registerSingle(LegalContentRepository, () => {
    return new LegalContentRepository(get(ApiClient), get(LocationDataCubit).settledCountryId);
  });
  registerSingle(ForceUpdateStatus, () => {
    return new ForceUpdateStatus({
      api: get(ApiClient),
      analytics: get(AnalyticsService),
      navigation: get(NavigationService),
    });
  });
  registerSingle(AppContentLocaleLoader, () => new AppContentLocaleLoader(get(ApiClient)));

  registerSingle(AppDataCubit, () => new AppDataCubit(get(UserRepository), get(ApiClient)));
  registerSingle(LocalizationCubit, () => new LocalizationCubit());
  registerSingle(NotificationBadgeCountCubit, () => new NotificationBadgeCountCubit());
  registerSingle(CartCubit, () => new CartCubit(new CartRepository(get(ApiClient))));
  registerSingle(ServicesMenuCubit, () => new ServicesMenuCubit());
  registerSingle(HomeSectionsCubit, () => {
    // A function instead of a value, so that the user and country are read whenever home asks and
    // not fixed when the cubit is made.
    const context = () => {
      const { user } = get(UserDataCubit).state;
      return homeContextOf(user, get(LocationDataCubit).effectiveAppCountryId);
    };
    return new HomeSectionsCubit(new HomeRepository(get(ApiClient)), get(ServicesMenuCubit), context);
  });
  registerSingle(CountryDataCubit, () => new CountryDataCubit(get(ApiClient)));
  // The user's country is read through a function because the two cubits need each other:
  // UserDataCubit in turn gets appCountry, which looks up this one. Fetching both at construction
  // would go round in a circle.
  registerSingle(LocationDataCubit, () => {
    return new LocationDataCubit(get(CountryDataCubit), () => get(UserDataCubit).state.user.country_id);
  });
  registerSingle(UserDataCubit, () => new UserDataCubit(get(UserRepository), appCountry, takeOverCounts));
  registerSingle(LanguageCubit, () => new LanguageCubit(get(AppContentLocaleLoader), get(AppDataCubit)));

  registerAnalytics(appCountry);
  introduceApp(appConfig.identityClients);

  onComingBack(catchUp);
  onComingBack(catchUpPictures);
  // The services are looked up within the callbacks, at the time of the sign-out, so registering
  // these steps creates none of them. A new service that keeps something of the user needs a line
  // here, or the next user would find it.
  resetOnSignOut(() => get(UserDataCubit).resetSignedOutUser());
  resetOnSignOut(() => get(LocationDataCubit).resetLocation());
  resetOnSignOut(() => get(AppDataCubit).resetAppData());
  resetOnSignOut(() => get(ServicesMenuCubit).resetMenu());
  resetOnSignOut(() => get(HomeSectionsCubit).reset());
  resetOnSignOut(() => get(NotificationBadgeCountCubit).setBadgeCount(0));
  resetOnSignOut(() => get(CartCubit).reset());
  resetOnSignOut(() => get(AnalyticsService).forgetUser());
  resetOnSignOut(forgetUserPictures);
  resetOnSignOut(signOutOfProviders);
  // Imported on demand, so this step doesn't make the push module part of what the app loads at
  // its start.
  resetOnSignOut(async () => (await import('#platform/push.ts')).push.removeNotices());
}

/** What the whole app keeps of a user. His vehicles decide what home shows. */
async function catchUp(): Promise<void> {
  const user = get(UserDataCubit);
  if (!user.isSignedIn) return;
  await user.catchUp();
  // Asked a second time because the session may have ended during the wait. Without this, home and
  // cart would be fetched for somebody who has left.
  if (!user.isSignedIn) return;
  // Home and cart are not waited for, so neither holds up the other. The cart is left out where
  // the country has no online purchase or is not known yet.
  void get(HomeSectionsCubit).follow();
  if (appCountry()?.buy_online) void get(CartCubit).catchUp();
}

/**
 * Looks the country up anew at each call, so whoever holds this function follows a change of
 * country.
 */
const appCountry = () => get(LocationDataCubit).effectiveAppCountry;

function takeOverCounts({ unread_count, cart_info }: UserProfile): void {
  // A profile without a count sets the badge to 0 instead of leaving the old number standing.
  get(NotificationBadgeCountCubit).setBadgeCount(unread_count ?? 0);
  get(CartCubit).setCartInfo(cart_info);
}
