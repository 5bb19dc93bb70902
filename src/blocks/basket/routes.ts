/*
 * Maps the basket's path to its page, imported on demand.
 */
import type { Routes } from '#frame/navigation/routes.ts';

export const basketRoutes = {
  '/cartList': { load: async () => (await import('./BasketPage.tsx')).default },
} satisfies Partial<Routes>;
