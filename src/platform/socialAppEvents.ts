import { keep } from './analytics.ts';

interface SocialAppEvent {
  name: string;
  parameters: Readonly<Record<string, string>>;
}

/** Tells the social network what came of the app's advertisements there; the phone shell brings the service. */
export const socialAppEvents = { logEvent: (event: SocialAppEvent): void => keep('attribution', event) };
