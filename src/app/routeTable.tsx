/*
 * Joins the routes of all blocks and features into one table and looks pages up in it by path. The
 * start page and the pages for no connection, a server that is down and a required update are
 * imported together with this table. The country picker is loaded when its route is first asked
 * for.
 */
import { addressRoutes } from '#blocks/addresses/routes.ts';
import { basketRoutes } from '#blocks/basket/routes.ts';
import { branchMapRoutes } from '#blocks/branchMap/routes.ts';
import { chassisScannerRoutes } from '#blocks/chassisScanner/routes.ts';
import { featuredAppRoutes } from '#blocks/featuredApps/routes.ts';
import { photoRoutes } from '#blocks/photos/routes.ts';
import { roadsideRoutes } from '#blocks/roadside/routes.ts';
import { videoRoutes } from '#blocks/video/routes.ts';
import { webPageRoutes } from '#blocks/webPage/routes.ts';
import { authRoutes } from '#features/auth/routes.ts';
import { bookingRoutes } from '#features/booking/routes.ts';
import { homeRoutes } from '#features/home/routes.ts';
import { notificationRoutes } from '#features/notifications/routes.ts';
import { profileRoutes } from '#features/profile/routes.ts';
import { serviceRoutes } from '#features/services/routes.ts';
import { storeRoutes } from '#features/store/routes.ts';
import { vehicleRoutes } from '#features/vehicles/routes.ts';
import { packagedPage, page, type Route, type Routes } from '#frame/navigation/routes.ts';
import { ErrorStateView } from '#ui/frames/ErrorStateView.tsx';
import forceUpdatePage from './ForceUpdateScreen.tsx';
import splashPage from './splash/SplashPage.tsx';

/**
 * With object spread the later entry wins: a path that a list below repeats would replace the one
 * above it, the start page included. "satisfies" checks the table against Routes and still keeps
 * the exact type of each entry.
 */
export const routeTable = {
  // These come with the app itself: they must show when nothing can be loaded.
  '/': packagedPage(splashPage),
  '/noConnectivity': packagedPage(page('/noConnectivity', { view: () => <ErrorStateView serviceDown={false} /> })),
  '/serverDown': packagedPage(page('/serverDown', { view: () => <ErrorStateView serviceDown /> })),
  '/forceUpdate': packagedPage(forceUpdatePage),
  ...homeRoutes,
  ...authRoutes,
  ...vehicleRoutes,
  ...profileRoutes,
  ...notificationRoutes,
  ...bookingRoutes,
  ...serviceRoutes,
  ...storeRoutes,
  ...basketRoutes,
  ...branchMapRoutes,
  ...photoRoutes,
  ...addressRoutes,
  ...chassisScannerRoutes,
  ...featuredAppRoutes,
  ...roadsideRoutes,
  ...videoRoutes,
  ...webPageRoutes,
  '/countryListSelectionPage': {
    // The dynamic import keeps the picker out of the code loaded at the start. The route needs the
    // page itself, which is the module's default export.
    load: async () => (await import('#ui/controls/countryPicker/CountryPickerPage.tsx')).default,
  },
} satisfies Routes;

/**
 * Accepts only paths that Routes knows, so the lookup has no branch for an unknown one.
 */
export const routeOf = (path: keyof Routes): Route => routeTable[path];
