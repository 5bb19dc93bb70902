import { useEffect, useState } from 'react';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { LocalizationCubit } from '#frame/appData/numberHolders.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { AppContentLocaleLoader } from '#frame/language/AppContentLocaleLoader.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { openNextScreen } from '#frame/user/enterApp.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { isOffline } from '#platform/connection.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { AppLogoBanner } from '#ui/controls/pictures/AppLogoBanner.tsx';
import { useStatusBarStyle } from '#ui/theme/statusBar.ts';
import css from './SplashPage.module.css';
import { type StartOutcome, StartupCubit } from './StartupCubit.ts';

export default page('/', {
  holders: () => ({
    startup: new StartupCubit({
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
    }),
  }),
  start: ({ startup }) => void startup.start(),
  view: SplashPage,
});

/** Shown while the app finds out where to begin. */
function SplashPage({ startup }: { startup: StartupCubit }) {
  const { text, spoken } = useTexts();
  const { progress, outcome } = useHolder(startup);
  const isSignedIn = useHolder(get(UserDataCubit), ({ loggedInID }) => loggedInID > 0);
  useStatusBarStyle('--brand-dark', true);
  useHolderListener(startup, ({ outcome }) => outcome && whenOnTop(() => void leaveFor(outcome)));
  const takesLong = useTakesLong(startup);
  const hasFailed = outcome?.kind === 'failed';

  return (
    <div className={css.page} data-signed-in={isSignedIn}>
      {(takesLong || hasFailed) && <AppLogoBanner />}
      {hasFailed && (
        <div className={css.failure} role="alert">
          <p>{outcome.message}</p>
          <SecondaryButton label={text('tryAgain')} onPressed={() => void startup.start()} />
        </div>
      )}
      {takesLong && !hasFailed && <progress className={css.progress} value={progress} aria-label={spoken('loading')} />}
    </div>
  );
}

/** A quick start leads to its first page without a flash of this one. */
function useTakesLong(startup: StartupCubit): boolean {
  const [takesLong, setTakesLong] = useState(false);
  useEffect(() => {
    const isStillHere = () => (startup.state.outcome?.kind ?? 'failed') === 'failed';
    const timer = setTimeout(() => setTakesLong(isStillHere()), 400);
    return () => clearTimeout(timer);
  }, [startup]);
  return takesLong;
}

/** A link may have opened a page above this one; the start goes on when that is closed. */
function whenOnTop(leave: () => void): void {
  const navigation = get(NavigationService);
  const isOnTop = () => navigation.currentPage?.path === '/';
  if (isOnTop()) {
    leave();
    return;
  }
  const stopWaiting = navigation.subscribe(({ pages }) => {
    if (isOnTop() || pages[0]?.path !== '/') stopWaiting();
    if (isOnTop()) leave();
  });
}

async function leaveFor(outcome: StartOutcome): Promise<void> {
  const navigation = get(NavigationService);
  switch (outcome.kind) {
    case 'outdated':
      return get(ForceUpdateStatus).openForceUpdateScreen();
    case 'serverDown':
      return navigation.goToRoute('/serverDown');
    case 'signedOut':
      get(AnalyticsService).executeEvent('splashPreLoginViewed');
      return navigation.goToRoute('/prelogin');
    case 'signedIn':
      return openNextScreen(outcome.terms, 'splash');
    case 'failed':
      if (await isOffline()) navigation.goToRoute('/noConnectivity');
  }
}
