/*
 * Imports the scanner's page only when its route is loaded.
 */
import type { Routes } from '#frame/navigation/routes.ts';

export const chassisScannerRoutes = {
  '/scanVin': { load: async () => (await import('./ScanVinPage.tsx')).default },
} satisfies Partial<Routes>;
