import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const booking = pagesOf(() => import('./register.ts'));

export const bookingRoutes = {
  '/home/bookService': booking(() => import('./book/BookAServicePage.tsx')),
  '/home/bookTestDrive': booking(() => import('./testDrive/BookTestDrivePage.tsx')),
  '/home/locator': booking(() => import('./locator/LocatorPage.tsx')),
  '/OfflineBookingServiceSuccess': booking(() => import('./after/BookingSuccessPage.tsx')),
  '/myVehicles/edit_booking_service_page': booking(() => import('./after/EditBookingPage.tsx')),
} satisfies Partial<Routes>;
