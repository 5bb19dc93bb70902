/*
 * Maps the paths of the profile feature to functions that import their pages on demand. Each
 * loader is wrapped by pagesOf, which ties it to the import of the feature's registrations.
 * Loaders needed in more than one place are named first and then shared.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const profile = pagesOf(() => import('./register.ts'));
const manageProfile = () => import('./manageProfile/ManageProfilePage.tsx');
const deletionRequested = () => import('./deleteAccount/DeleteAccountRequestedPage.tsx');
const languageSettings = profile(() => import('./language/LanguageSettingsPage.tsx'));
const locationSettings = profile(() => import('./location/LocationSettingsPage.tsx'));

/**
 * A loader has to yield a module with a default export, which is why the home variant of the
 * profile page is repacked. "satisfies" checks the paths against Routes but keeps the exact keys
 * in the type.
 */
export const profileRoutes = {
  '/addInterest': profile(() => import('./interests/AddInterestsPage.tsx')),
  '/interestPicker': profile(() => import('./interests/InterestPickerPage.tsx')),
  '/settings': profile(() => import('./settings/SettingsPage.tsx')),
  '/contactDetails': profile(() => import('./contactDetails/ContactDetailsPage.tsx')),
  '/manage_profile_home': profile(async () => ({ default: (await manageProfile()).manageProfileHomePage })),
  '/settings/about': profile(() => import('./about/AboutPage.tsx')),
  '/settings/manage_profile': profile(manageProfile),
  '/personalDetail': profile(() => import('./personalDetails/PersonalDetailsPage.tsx')),
  '/confirm_delete_account_page': profile(() => import('./deleteAccount/DeleteAccountPage.tsx'), {
    successor: deletionRequested,
  }),
  '/successDeleteAccount': profile(deletionRequested),
  '/languageSettings': languageSettings,
  '/settings/languageSettings': languageSettings,
  '/location_home': locationSettings,
  '/settings/location': locationSettings,
} satisfies Partial<Routes>;
