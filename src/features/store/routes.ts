import type { Routes } from '#frame/navigation/routes.ts';

export const storeRoutes = {} satisfies Partial<Routes>;
