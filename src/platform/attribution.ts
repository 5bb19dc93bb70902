import { keep } from './analytics.ts';

interface AttributionConfig {
  appToken: string;
  environment: 'production' | 'sandbox';
  logLevel: 'verbose';
  preinstallTracking: boolean;
  /** Called when the app was installed by way of a link that leads to one of its pages. */
  onDeferredDeepLink: (link: string | null) => void;
}

interface AttributionEvent {
  eventToken: string;
  callbackParams: readonly { key: string; value: string }[];
}

/** Tells which campaign has brought a user. The service is still to be added: so far, what it would hear is kept. */
export const attribution = {
  start: (config: AttributionConfig): void => keep('attribution', config),
  trackEvent: (event: AttributionEvent): void => keep('attribution', event),
};
