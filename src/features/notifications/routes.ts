/*
 * Maps the notification paths to their pages, each imported through a function. The pages look up
 * holders in the locator, so pagesOf is also given the import that registers them.
 */
import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const notifications = pagesOf(() => import('./register.ts'));

/**
 * Shared by two paths; tapped push notices use the one without /home.
 */
const newsOfferDetails = notifications(() => import('./news/details/NewsOfferDetailsPage.tsx'));

export const notificationRoutes = {
  '/home/notification': notifications(() => import('./inbox/NotificationsPage.tsx')),
  '/notificationSlider': notifications(() => import('./inbox/NotificationsSidePanel.tsx'), { seeThrough: true }),
  '/alertDetails': notifications(() => import('./alert/AlertDetailsPage.tsx')),
  '/home/newsOffers': notifications(() => import('./news/list/NewsOffersPage.tsx')),
  '/home/newsOffersDetails': newsOfferDetails,
  '/newsOffersDetails': newsOfferDetails,
  '/claimOffer': notifications(() => import('./news/claim/ClaimOfferPage.tsx')),
} satisfies Partial<Routes>;
