import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const booking = pagesOf(() => import('./register.ts'));

export const bookingRoutes = {
  '/home/bookService': booking(() => import('./book/BookAServicePage.tsx')),
  '/home/locator': booking(() => import('./locator/LocatorPage.tsx')),
} satisfies Partial<Routes>;
