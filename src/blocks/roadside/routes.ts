/*
 * Ties the case page to its route and imports its code only when load is called.
 */
import type { Routes } from '#frame/navigation/routes.ts';

export const roadsideRoutes = {
  '/appAssist': { load: async () => (await import('./RoadsideAssistancePage.tsx')).default },
} satisfies Partial<Routes>;
