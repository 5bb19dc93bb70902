import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const notifications = pagesOf(() => import('./register.ts'));

export const notificationRoutes = {
  '/home/notification': notifications(() => import('./inbox/NotificationsPage.tsx')),
  '/notificationSlider': notifications(() => import('./inbox/NotificationsSidePanel.tsx'), { seeThrough: true }),
  '/alertDetails': notifications(() => import('./alert/AlertDetailsPage.tsx')),
} satisfies Partial<Routes>;
