import { browserCalendar } from './browserCalendar.ts';

/** Each call takes what the phone's own analytics service takes; the phone shell brings that service. */
export const analytics = {
  logEvent: async (event: { name: string; params: Readonly<Record<string, unknown>> }) => keep('analytics', event),
  setUserId: async (user: { userId: string | null }) => keep('analytics', user),
  setUserProperty: async (property: { key: string; value: string }) => keep('analytics', property),
};

const reported = { analytics: [] as unknown[], attribution: [] as unknown[], crashReports: [] as unknown[] };

/**
 * What the app has reported of itself, the latest last: `ownerApp.analytics`, `ownerApp.attribution` and
 * `ownerApp.crashReports` in the browser's console. `ownerApp.calendar` stands for the device's calendar.
 */
export const ownerApp = {
  ...reported,
  get calendar() {
    return browserCalendar.entries;
  },
  /** Shows the app as somebody sees it who keeps his calendar to himself. */
  refuseCalendar(): void {
    browserCalendar.isAllowed = false;
  },
};
Object.assign(globalThis, { ownerApp });

const longest = 500;

export function keep(service: keyof typeof reported, report: unknown): void {
  const reports = reported[service];
  reports.push(report);
  if (reports.length > longest) reports.shift();
}

declare global {
  interface Window {
    ownerApp: typeof ownerApp;
  }
}
