import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const profile = pagesOf(() => import('./register.ts'));
const languageSettings = profile(() => import('./language/LanguageSettingsPage.tsx'));

export const profileRoutes = {
  '/addInterest': profile(() => import('./interests/AddInterestsPage.tsx')),
  '/settings': profile(() => import('./settings/SettingsPage.tsx')),
  '/contactDetails': profile(() => import('./contactDetails/ContactDetailsPage.tsx')),
  '/languageSettings': languageSettings,
  '/settings/languageSettings': languageSettings,
} satisfies Partial<Routes>;
