/*
 * Ties the showroom route to its page, loading page and registration by dynamic import.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const branches = pagesOf(() => import('./register.ts'));

export const branchMapRoutes = {
  '/preferredShowRoom': branches(() => import('./showroom/PreferredShowroomPage.tsx')),
} satisfies Partial<Routes>;
