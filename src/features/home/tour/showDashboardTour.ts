/*
 * Builds the list of coach marks, has the tour show them and turns the way it ended into a yes or
 * no for the DashboardBloc. The marks go from the home page to the tabs and then to the settings,
 * whose marks carry a function that opens that page. The targets of the tab marks must match the
 * keys in dashboardTabs.
 */
import { dashboardTabs } from '#features/home/tabs/dashboardTabs.ts';
import { AnalyticsService, sectionOpenedParams } from '#frame/analytics/AnalyticsService.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { type TextKey, text } from '#l10n/texts.ts';
import { layoutOf } from '#ui/theme/layout.ts';
import { screenSize } from '#ui/theme/screen.ts';
import { type CoachMark, tour } from '#ui/tutorial/tour.ts';

/** Explains the home page, the tabs and the first settings. Answers whether the user has seen or skipped it. */
export async function showDashboardTour(): Promise<boolean> {
  // The marks are built at this moment, so their texts are looked up anew for each tour.
  const end = await tour.show(coachMarks());
  const { isCompactLayout } = layoutOf(screenSize.state);
  // The layout is read after the tour, so a screen resized meanwhile counts with its new size.
  if (end === 'skipped' && isCompactLayout) get(AnalyticsService).executeEvent('skipTutorial');
  // 'skipped' gives true like a finished tour; only 'interrupted' gives false.
  return end !== 'interrupted';
}

function coachMarks(): CoachMark[] {
  const round = { isRound: true };
  const inSettings = { open: openSettings };
  return [
    mark('keyProfile', 'profileTitle', 'profileDescription', round),
    mark('keyAddVehicle', 'addVehicle', 'addVehicleDescription'),
    mark('keyCurrentVehicle', 'currentVehicleTitle', 'currentVehicleDescription', round),
    mark('keyServices', 'services', 'servicesDescription'),
    mark('keyOnlineStore', 'onlineStore', 'onlineStoreDescription'),
    mark('keyNewsOffers', 'newsOffers', 'newsOffersDescription'),
    mark('keyFeaturedApp', 'featuredApps', 'featuredAppsDescription'),
    mark('keyTabHome', 'home', 'homeDescription', round),
    mark('keyTabMyVehicle', 'myVehicles', 'myVehiclesDescription', round),
    mark('keyTabClientCare', 'clientCare', 'clientCareDescription', round),
    mark('keyTabMore', 'more', 'moreDescription', round),
    mark('keyLocation', 'location', 'locationDescripton', inSettings),
    mark('keyLanguage', 'language', 'languageDescription', inSettings),
  ];
}

/** Like a tap on the tab. */
function openSettings(): void {
  // Two marks share this function. Once the first has opened the tab, the second changes nothing
  // and logs no further click.
  if (get(NavigationService).state.tab === 'more') return;
  get(AnalyticsService).executeEvent(dashboardTabs.more.clickEvent, sectionOpenedParams('more'));
  // Goes straight to the navigation, because the DashboardBloc ignores taps while the tour runs.
  get(NavigationService).goToRoute('/settings');
}

/**
 * `more` is spread last, so it adds to the fields above and could also replace them.
 */
const mark = (target: string, title: TextKey, description: TextKey, more?: Partial<CoachMark>): CoachMark => ({
  target,
  title: text(title),
  // Some name the app.
  description: text(description, text(isVesmarBrand ? 'VesmarCareTitle' : 'quenmoorCareTitle')),
  ...more,
});
