/*
 * Sends events, sets and clears the user, and passes on sendCommerceEvent, so that one import
 * brings the whole sender. Parameters, screen and user properties are merged into one record,
 * which analytics gets as it is and attribution gets as pairs of key and text.
 */
import { isProductionEnvironment } from '#frame/configuration.ts';
import { analytics } from '#platform/analytics.ts';
import { attribution } from '#platform/attribution.ts';
import { attributionTokenOf } from './attributionTokens.ts';
import { type EventParameters, eventNameOf, type FireBaseEventName, screenNameOf } from './events.ts';

export { sendCommerceEvent } from './commerceEvents.ts';

interface AnalyticsEvent {
  kind: FireBaseEventName;
  parameters: EventParameters;
  includeScreen: boolean;
  userProperties: EventParameters;
}

/** Each event goes to the analytics service by its name and to the attribution service by its token. */
export async function sendEvent(event: AnalyticsEvent): Promise<void> {
  // User properties are spread last and win over a parameter of the same name.
  const params = { ...getSegments(event), ...event.userProperties };
  await analytics.logEvent({ name: eventNameOf(event.kind), params });
  attribution.trackEvent({ eventToken: attributionTokenOf(event.kind), callbackParams: asTexts(params) });
}

export async function identifyUser(country: string, language: string, userId: string): Promise<void> {
  // The three calls start together; one failure rejects the whole but doesn't stop the others.
  await Promise.all([
    analytics.setUserId({ userId }),
    analytics.setUserProperty({ key: 'country', value: country }),
    analytics.setUserProperty({ key: 'language', value: language }),
  ]);
}

export const forgetUser = () => analytics.setUserId({ userId: null });

/**
 * Spreading false adds nothing, so without includeScreen there is no screen key from here.
 */
const getSegments = ({ kind, parameters, includeScreen }: AnalyticsEvent): EventParameters => ({
  ...parameters,
  ...(includeScreen && { screen: screenNameOf(kind) }),
  platform: 'mobile app',
  environment: isProductionEnvironment ? 'production' : 'development',
});

const asTexts = (parameters: EventParameters) =>
  Object.entries(parameters).map(([key, value]) => ({ key, value: String(value) }));
