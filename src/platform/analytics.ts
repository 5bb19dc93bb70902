import { Capacitor, registerPlugin } from '@capacitor/core';
import type { FirebaseAnalyticsPlugin } from '@capacitor-firebase/analytics';
import { browserCalendar } from './browserCalendar.ts';

type Analytics = Pick<FirebaseAnalyticsPlugin, 'logEvent' | 'setUserId' | 'setUserProperty'>;

const inMemory: Analytics = {
  logEvent: async event => keep('analytics', event),
  setUserId: async user => keep('analytics', user),
  setUserProperty: async property => keep('analytics', property),
};

/** A phone has the real service if it was built with the settings of Firebase. */
export const analytics: Analytics = Capacitor.isPluginAvailable('FirebaseAnalytics')
  ? registerPlugin<FirebaseAnalyticsPlugin>('FirebaseAnalytics')
  : inMemory;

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
