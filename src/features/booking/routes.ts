/*
 * Maps the booking paths to pages that are imported on demand, with the registrations of this
 * feature tied to each through one wrapper.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const booking = pagesOf(() => import('./register.ts'));
/**
 * Shared, as this page has a route of its own and also follows two others.
 */
const successor = () => import('./after/BookingSuccessPage.tsx');

export const bookingRoutes = {
  '/home/bookService': booking(() => import('./book/BookAServicePage.tsx'), { successor }),
  '/home/bookTestDrive': booking(() => import('./testDrive/BookTestDrivePage.tsx')),
  '/home/locator': booking(() => import('./locator/LocatorPage.tsx')),
  '/OfflineBookingServiceSuccess': booking(successor),
  '/myVehicles/edit_booking_service_page': booking(() => import('./after/EditBookingPage.tsx'), { successor }),
} satisfies Partial<Routes>;
