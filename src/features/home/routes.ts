/*
 * Maps the tab frame and the home page to dynamic imports, both tied to this feature's
 * registrations.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const home = pagesOf(() => import('./register.ts'));

export const homeRoutes = {
  tabs: home(() => import('./tabs/MainTabPage.tsx')),
  '/home': home(() => import('./dashboard/HomePage.tsx')),
} satisfies Partial<Routes>;
