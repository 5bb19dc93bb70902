/*
 * Ties the address paths to their pages. Pages and registrations are both imported dynamically, so
 * neither is a static dependency.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const addresses = pagesOf(() => import('./register.ts'));

export const addressRoutes = {
  '/saved_addresses': addresses(() => import('./list/SavedAddressesPage.tsx')),
  '/settings/saved_addresses': addresses(() => import('./list/AddressBookPage.tsx')),
  '/address_form_page': addresses(() => import('./form/AddressFormPage.tsx')),
} satisfies Partial<Routes>;
