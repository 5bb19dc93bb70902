import { keep } from './analytics.ts';

interface SocialAppEvent {
  name: string;
  parameters: Readonly<Record<string, string>>;
}

/** Tells the social network what came of the app's advertisements there. Kept, like what attribution would hear. */
export const socialAppEvents = { logEvent: (event: SocialAppEvent): void => keep('attribution', event) };
