/*
 * Page and registration are imported dynamically, so neither loads with the route table.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const featuredApps = pagesOf(() => import('./register.ts'));

export const featuredAppRoutes = {
  '/home/featuredApp': featuredApps(() => import('./FeaturedAppPage.tsx')),
} satisfies Partial<Routes>;
