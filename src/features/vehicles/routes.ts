import { pagesOf, type Routes } from '#frame/navigation/routes.ts';

const vehicles = pagesOf(() => import('./register.ts'));

export const vehicleRoutes = {
  '/myVehicles': vehicles(() => import('./garage/MyVehiclesPage.tsx')),
} satisfies Partial<Routes>;
