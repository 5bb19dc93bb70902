/*
 * Maps six paths to one shared entry, whose page module is imported only when its load is called.
 */
import type { Routes } from '#frame/navigation/routes.ts';

const webPage = { load: async () => (await import('./WebPage.tsx')).default };

export const webPageRoutes = {
  '/kvxWebView': webPage,
  '/extendWarranty': webPage,
  '/warrantyTermsConditions': webPage,
  '/trackYourOrder': webPage,
  '/BrowserPage': webPage,
  '/home/newApprovedStoreLocator': webPage,
} satisfies Partial<Routes>;
