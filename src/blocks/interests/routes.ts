/*
 * Maps the picker's route to a page that loads on demand.
 */
import type { Routes } from '#frame/navigation/routes.ts';

export const interestRoutes = {
  '/interestPicker': { load: async () => (await import('./InterestPickerPage.tsx')).default },
} satisfies Partial<Routes>;
