/*
 * Ties the paths of the video pages to dynamic imports, so a page's code is fetched when its route
 * is loaded.
 */
import type { Routes } from '#frame/navigation/routes.ts';

export const videoRoutes = {
  '/recordVideo': { load: async () => (await import('./RecordVideoPage.tsx')).default },
  '/videoFullScreen': { load: async () => (await import('./VideoFullScreenPage.tsx')).default },
  '/previewVideo': { load: async () => (await import('./VideoPreviewPage.tsx')).default },
} satisfies Partial<Routes>;
