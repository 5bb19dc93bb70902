import { createRoot, type Root } from 'react-dom/client';
import { whenIdle } from '#core/whenIdle.ts';
import type { UserProfile } from '#data/models/user.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { startAttribution } from '#frame/analytics/startAttribution.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { LocalizationCubit } from '#frame/appData/numberHolders.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { brandAppTitleText } from '#frame/brandTexts.ts';
import { followComingBack, onComingBack } from '#frame/comingBack.ts';
import { appConfig } from '#frame/configuration.ts';
import { LanguageCubit } from '#frame/language/LanguageCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { tabRoots } from '#frame/navigation/tabs.ts';
import { registerServices } from '#frame/registerServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { prefetchLocales } from '#l10n/loadAppTexts.ts';
import { currentTexts, onTextsChanged } from '#l10n/texts.ts';
import { listenToAppLinks, ownLink } from '#platform/appLinks.ts';
import { holdBackButton } from '#platform/backButton.ts';
import { closeLeftWindows } from '#platform/closeLeftWindows.ts';
import { isOffline } from '#platform/connection.ts';
import { initCrashReporting, recordFrameworkError } from '#platform/crashReports.ts';
import { deviceLocaleName, osVersionText } from '#platform/device.ts';
import { askForMotion } from '#platform/deviceHold.ts';
import { holdPhoneUpright } from '#platform/orientation.ts';
import { brandMarkUrl } from '#ui/assets/brandAssets.ts';
import { MessageStripView } from '#ui/dialogs/MessageStripView.tsx';
import { modals } from '#ui/dialogs/modals.ts';
import { fetchHtmlCleaner } from '#ui/html/HtmlTextView.tsx';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import { loadPage } from '#ui/pages/loadedPages.ts';
import { mayLeaveFor } from '#ui/pages/mayLeaveFor.ts';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import { applyTheme } from '#ui/theme/applyTheme.ts';
import { followScreen } from '#ui/theme/screen.ts';
import { openStorage } from './openStorage.ts';
import { RootView } from './RootView.tsx';
import { routeOf } from './routeTable.tsx';
import { followSessionExpiry } from './sessionExpiry.ts';
import { firstView, followStart } from './splash/followStart.ts';

/** Makes the app ready and shows it. A step that fails offers another try. */
export async function startApp(): Promise<void> {
  initCrashReporting();
  void closeLeftWindows();
  const root = createRoot(document.getElementById('root') ?? document.body, {
    onUncaughtError: recordFrameworkError,
    onCaughtError: recordFrameworkError,
  });
  followScreen();
  await start(root);
}

async function start(root: Root): Promise<void> {
  try {
    registerServices();
    await openStorage();
    registerSingle(AppThemeCubit, () => new AppThemeCubit());
    await showLanguageAndLook();
    get(ForceUpdateStatus).askAhead();
    followSessionExpiry();
    fetchFirstPage();
    followStart();
    get(NavigationService).goToRoute('/');
    startAfterLaunch();
    await firstView();
    root.render(<RootView />);
  } catch (error) {
    root.render(
      <>
        <LoadFailure onTryAgain={startAnew} />
        <MessageStripView />
      </>,
    );
    throw error;
  }
}

/** Without a connection the browser would show a page of its own. */
async function startAnew(): Promise<void> {
  if (!(await isOffline())) window.location.reload();
}

/** The look depends on the language as well as on the vehicle. */
async function showLanguageAndLook(): Promise<void> {
  const language = get(LanguageCubit);
  const theme = get(AppThemeCubit);
  const apply = () => applyTheme(theme.state, currentTexts().locale);
  const user = get(UserDataCubit);
  user.subscribe(({ user }) => theme.selectCarFamilyTheme(familyOf(user)));
  // A registration that was broken off may have left the look of a family.
  if (!user.isSignedIn) theme.selectCarFamilyTheme(null);
  onTextsChanged(apply);
  theme.subscribe(apply);
  apply();
  get(LocalizationCubit).subscribe(() => void language.showTexts());
  await language.start(deviceLocaleName());
}

/** What most likely comes first is fetched while the start still asks the backend. */
function fetchFirstPage(): void {
  if (!get(UserDataCubit).isSignedIn) {
    void get(AppDataCubit).refreshPreLoginItems();
    return;
  }
  for (const path of ['tabs', '/home'] as const) loadPage(routeOf(path)).catch(() => undefined);
}

/** Where a first tap most likely leads, or a session that ends: neither waits for the code then. */
function fetchNextPages(): void {
  const tabs = get(UserDataCubit).isSignedIn ? Object.values(tabRoots) : [];
  for (const path of ['/login', ...tabs] as const) loadPage(routeOf(path)).catch(() => undefined);
}

const familyOf = ({ currentCar, model }: UserProfile) => (currentCar?.model ?? model)?.family ?? null;

function startAfterLaunch(): void {
  document.title = brandAppTitleText();
  holdBackButton(modals.dismiss);
  holdPhoneUpright();
  askForMotion();
  startAttribution(openAppLink);
  const build = { version: appConfig.appVersion, os: osVersionText() };
  get(AnalyticsService).executeEvent('appOpen', build, { includeScreen: false });
  void listenToAppLinks(openAppLink);
  const detectCountry = () => void get(LocationDataCubit).setInitialAutoDetectLocation();
  detectCountry();
  // Whoever only goes to another tab is where he was, and would see his phone look for him.
  document.addEventListener('visibilitychange', () => document.hidden || detectCountry());
  followComingBack();
  afterFirstScreen(() => {
    void whenIdle().then(() => {
      document.querySelector('link[rel="icon"]')?.setAttribute('href', brandMarkUrl);
      // A tapped message may have started the app.
      return whenReachable(startNotifications);
    });
    setTimeout(() => void whenIdle().then(prepareForLater), 3000);
  });
}

async function startNotifications(): Promise<void> {
  const { startNotificationService } = await import('#features/notifications/push/startNotificationService.ts');
  await startNotificationService();
}

async function prepareForLater(): Promise<void> {
  fetchNextPages();
  void fetchHtmlCleaner();
  void prefetchLocales();
  await whenReachable(async () => {
    const { startReminders } = await import('#blocks/reminders/startReminders.ts');
    startReminders();
  });
  await whenReachable(async () => {
    const { startRecordingOrders } = await import('#features/store/checkout/startRecordingOrders.ts');
    startRecordingOrders();
  });
}

/** What starts without a connection gets its code with the next one. */
async function whenReachable(start: () => Promise<void>): Promise<void> {
  await start().catch(() => {
    const stopWaiting = onComingBack(() => {
      stopWaiting();
      void whenReachable(start);
    });
  });
}

/** The one link that the app follows is an invitation to register. It only leads home whoever is signed in. */
async function openAppLink(address: string): Promise<void> {
  const link = ownLink(address, appConfig.linkSite);
  if (link?.pathname !== '/quick_registration') return;
  const invitation = { email: link.searchParams.get('email') ?? '', token: link.searchParams.get('token') ?? '' };
  const navigation = get(NavigationService);
  // The key store may know him alone: what else the device keeps of him is written later, or has no room.
  const isSignedIn = get(UserDataCubit).isSignedIn || (await get(UserRepository).storedLoggedInId());
  if (!isSignedIn) void navigation.pushRoute('/quick_registration', invitation);
  else if (await mayLeaveFor('/')) navigation.goToRoute('/', { invitation });
}

function afterFirstScreen(work: () => void): void {
  const stopWaiting = get(NavigationService).subscribe(({ pages }) => {
    if (pages[0]?.path === '/') return;
    stopWaiting();
    work();
  });
}
