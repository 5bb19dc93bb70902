/*
 * Begins a start for each new page at the bottom of the page stack whose path is "/", and turns
 * its outcome into a navigation. The outcome passes through whenOnTop, which holds it back while
 * another page covers the start page and drops it once the start page is gone; leaveFor then picks
 * the destination. firstView watches the same StartupCubit, so followStart has to run before it.
 */
import { leaveForLogin } from '#app/sessionExpiry.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { LocalizationCubit } from '#frame/appData/numberHolders.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { AppContentLocaleLoader } from '#frame/language/AppContentLocaleLoader.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService, type Page } from '#frame/navigation/NavigationService.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { openNextScreen } from '#frame/user/enterApp.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { type StartOutcome, StartupCubit } from './StartupCubit.ts';

/** Finds out where to begin whenever the app stands at "/": after the launch, in a new language, for another try. */
export function followStart(): void {
  const startup = new StartupCubit({
    forceUpdate: get(ForceUpdateStatus),
    downloadedTexts: get(AppContentLocaleLoader),
    textsVersion: get(LocalizationCubit),
    countries: get(CountryDataCubit),
    location: get(LocationDataCubit),
    legal: get(LegalContentRepository),
    appData: get(AppDataCubit),
    user: get(UserDataCubit),
    tokens: get(SessionTokenStore),
    userRepository: get(UserRepository),
    homeSections: get(HomeSectionsCubit),
  });
  // Registers the very instance that is started below, so that firstView hears of its progress.
  registerSingle(StartupCubit, () => startup);
  let begun: Page | undefined;
  get(NavigationService).subscribe(({ pages: [first] }) => {
    // Compares the page itself, not just its path: pages opened or closed above the same start
    // page begin nothing, while a new page at "/" does.
    if (first?.path !== '/' || first === begun) return;
    begun = first;
    void startup.start();
  });
  // A state without an outcome belongs to a start that is still under way and leads nowhere.
  startup.subscribe(({ outcome }) => outcome && whenOnTop(startPage => void leaveFor(outcome, startPage)));
}

/** Comes when there is something to show: the page to begin with, or how far a slow start is. */
export function firstView(): Promise<void> {
  const startup = get(StartupCubit);
  return new Promise(resolve => {
    const stopWaiting = startup.subscribe(({ takesLong, outcome }) => {
      if (!takesLong && !outcome) return;
      stopWaiting();
      resolve();
    });
  });
}

/** A link may have opened a page above the start page; the start goes on when that is closed. */
function whenOnTop(leaveFrom: (startPage: Page) => void): void {
  const navigation = get(NavigationService);
  const [startPage] = navigation.state.pages;
  // Whoever led elsewhere meanwhile, say to the login page, is right.
  if (startPage?.path !== '/') return;
  const isOnTop = () => navigation.currentPage === startPage;
  const leave = () => leaveFrom(startPage);
  if (isOnTop()) {
    leave();
    return;
  }
  // Ends in one of two ways: with the pages "/" and "/quick_registration", closing the upper one
  // brings the start page to the top and the start goes on; another first page makes the outcome
  // void. The subscription ends before leave is called, because leaving changes the pages again
  // and would otherwise come back here.
  const stopWaiting = navigation.subscribe(({ pages }) => {
    if (isOnTop() || pages[0] !== startPage) stopWaiting();
    if (isOnTop()) leave();
  });
}

async function leaveFor(outcome: StartOutcome, startPage: Page): Promise<void> {
  const navigation = get(NavigationService);
  switch (outcome.kind) {
    case 'outdated':
      return get(ForceUpdateStatus).openForceUpdateScreen();
    case 'serverDown':
      return navigation.goToRoute('/serverDown');
    case 'refused':
      return leaveForLogin();
    case 'signedOut':
      get(AnalyticsService).executeEvent('splashPreLoginViewed');
      return navigation.goToRoute('/prelogin');
    case 'signedIn': {
      // Read while the start page still stands, before the next screen opens.
      const args = navigation.argsOf(startPage) as RouteArgs['/'];
      openNextScreen(outcome.terms, 'splash');
      // The wanted tab counts only if openNextScreen has led to "/home" by the time it returns; on
      // another screen it is dropped.
      if (args?.tab && navigation.currentPage?.path === '/home') navigation.selectTab(args.tab);
      return;
    }
    case 'offline':
      return navigation.goToRoute('/noConnectivity');
  }
}
