import { Capacitor, registerPlugin } from '@capacitor/core';
import type { FirebaseCrashlyticsPlugin, StackFrame } from '@capacitor-firebase/crashlytics';
import { keep } from './analytics.ts';

/** A phone has the service if it was built with the settings of Firebase. */
const crashlytics = Capacitor.isPluginAvailable('FirebaseCrashlytics')
  ? registerPlugin<FirebaseCrashlyticsPlugin>('FirebaseCrashlytics')
  : null;

interface CrashReport {
  message: string;
  stack?: string;
  componentStack?: string | null;
  fatal: boolean;
}

/** From here on, whatever nobody has caught is reported. */
export function initCrashReporting(): void {
  // What comes without an error is a remark of the browser, no crash.
  window.addEventListener('error', ({ error }) => error && recordUncaughtError(error));
  window.addEventListener('unhandledrejection', ({ reason }) => recordUncaughtError(reason));
}

export const recordUncaughtError = (error: unknown): void => record(error);

/** For what the app has got over. `message` quotes nobody's data. */
export function recordProblem(message: string): void {
  if (import.meta.env?.MODE === 'development') console.warn(message);
  report({ message, fatal: false });
}

/** For React's root, which hands over the errors of views: they never reach the window. */
export function recordFrameworkError(error: unknown, { componentStack }: { componentStack?: string | null }): void {
  console.error(error, componentStack);
  record(error, componentStack);
}

function record(error: unknown, componentStack?: string | null): void {
  const stack = error instanceof Error ? error.stack : undefined;
  report({ message: String(error), stack, componentStack, fatal: true });
}

function report(crash: CrashReport): void {
  keep('crashReports', crash);
  const { message, stack, componentStack } = crash;
  // What React throws while it draws has a stack of its own calls only.
  const places = [stack, componentStack].filter(Boolean).join('\n');
  crashlytics?.recordException({ message, stacktrace: places ? framesOf(places) : undefined }).catch(() => undefined);
}

/**
 * From "at name (file:line:column)", as Android writes it, or "name@file:line:column", as iOS does. Built files have next
 * to no lines, so a place is told by its column, and the line belongs to the file. React's elements have column 0.
 */
export function framesOf(stack: string): StackFrame[] {
  const calls = stack.matchAll(/^(?: *at (?:(.+?) \()?|(.*?)@)(.+?:\d+):([1-9]\d*)\)?$/gm);
  return [...calls].map(([, android, ios, fileName, column]) => {
    return { functionName: android || ios || 'anonymous', fileName, lineNumber: Number(column) };
  });
}
