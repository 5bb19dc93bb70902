/** Each call takes what the phone's own analytics service takes; the phone shell brings that service. */
export const analytics = {
  logEvent: async (event: { name: string; params: Readonly<Record<string, unknown>> }) => keep('analytics', event),
  setUserId: async (user: { userId: string }) => keep('analytics', user),
  setUserProperty: async (property: { key: string; value: string }) => keep('analytics', property),
};

/**
 * What the app has reported of itself, the latest last: `ownerApp.analytics`, `ownerApp.attribution` and
 * `ownerApp.crashReports` in the browser's console.
 */
export const ownerApp = { analytics: [] as unknown[], attribution: [] as unknown[], crashReports: [] as unknown[] };
Object.assign(globalThis, { ownerApp });

const longest = 500;

export function keep(service: keyof typeof ownerApp, report: unknown): void {
  const reports = ownerApp[service];
  reports.push(report);
  if (reports.length > longest) reports.shift();
}

declare global {
  interface Window {
    ownerApp: typeof ownerApp;
  }
}
