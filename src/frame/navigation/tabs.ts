/** The four tabs of the signed-in app, in their order. Each keeps its own pages. */
export const tabRoots = { home: '/home', myVehicles: '/myVehicles', clientCare: '/help', more: '/settings' } as const;
export type DashboardTab = keyof typeof tabRoots;
export const allTabs = Object.keys(tabRoots) as readonly DashboardTab[];
