/** The four tabs of the signed-in app. Each keeps its own pages. */
export const tabRoots = { home: '/home', myVehicles: '/myVehicles', help: '/help', settings: '/settings' } as const;
export type Tab = keyof typeof tabRoots;
