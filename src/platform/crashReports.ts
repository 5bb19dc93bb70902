import { keep } from './analytics.ts';

/** From here on, whatever nobody has caught is reported. */
export function initCrashReporting(): void {
  // What comes without an error is a remark of the browser, no crash.
  window.addEventListener('error', ({ error }) => error && recordUncaughtError(error));
  window.addEventListener('unhandledrejection', ({ reason }) => recordUncaughtError(reason));
}

export const recordUncaughtError = (error: unknown): void => record(error);

/** For what the app has got over. `message` quotes nobody's data. */
export const recordProblem = (message: string): void => keep('crashReports', { message, fatal: false });

/** For React's root, which hands over the errors of views: they never reach the window. */
export function recordFrameworkError(error: unknown, { componentStack }: { componentStack?: string | null }): void {
  console.error(error, componentStack);
  record(error, componentStack);
}

function record(error: unknown, componentStack?: string | null): void {
  const stack = error instanceof Error ? error.stack : undefined;
  keep('crashReports', { message: String(error), stack, componentStack, fatal: true });
}
