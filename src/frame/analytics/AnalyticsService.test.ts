/*
 * Checks what the analytics service hands to the two lists of ownerApp, analytics and attribution.
 * The service reads the user, the tracking status and the country through functions from one
 * shared object, so a test can change that object between two events and see that each keeps the
 * values of its own moment. Events arrive later than they are logged. Each test therefore logs
 * them all, waits until attribution has the expected count, and only then compares.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { preferences } from '#frame/storage/preferences.ts';
import { ownerApp } from '#platform/analytics.ts';
import { AnalyticsService } from './AnalyticsService.ts';

const signedOut = { loggedInID: -1, user: { id: -1 } };
const signedIn = { loggedInID: 7, user: { id: 7 } };
const app = { user: signedOut, appTrackingStatus: 'authorized', country: null as { code: string } | null };
const service = new AnalyticsService({
  user: () => app.user,
  appData: () => app,
  appCountry: () => app.country,
});

const common = { platform: 'mobile app', environment: 'development' };
/**
 * A signed-out user without a country is reported with UAE as the country.
 */
const nobody = { userLoggedIn: 'False', languageSelected: 'EN', countrySelected: 'UAE' };
const somebody = { userLoggedIn: 'True', languageSelected: 'AR', countrySelected: 'GE' };

/** What both services have received once `count` events are through. */
async function received(count: number) {
  // A busy machine takes its time to load the services.
  await vi.waitFor(() => expect(ownerApp.attribution).toHaveLength(count), 4000);
  return ownerApp;
}

beforeEach(() => {
  // Emptied in place, so whoever holds the same arrays sees them empty too.
  ownerApp.analytics.length = 0;
  ownerApp.attribution.length = 0;
});

test('events go out in order, each with what was true when it was logged', async () => {
  // Both names collide with values that the service has itself. The screen is replaced by login
  // both times. The userId gives way to the signed-in 7 while tracking is authorized, and stays 3
  // once it is denied.
  const own = { userId: 3, screen: 'mine' };
  service.executeEvent('appOpen', { version: '3.2.17' }, { includeScreen: false });
  service.executeEvent('registrationChassisNumberEntered');
  // Changed right after the first two events, with no wait between: if the service read the state
  // only when sending, those two would show the signed-in user.
  Object.assign(app, { user: signedIn, country: { code: 'GE' } });
  // Not awaited, yet the next event is expected to carry AR, so the new language has to be
  // readable at once.
  void preferences.set('current_language', 'ar');
  service.executeEvent('loginSuccess', own);
  app.appTrackingStatus = 'denied';
  service.executeEvent('loginSuccess', own);
  Object.assign(app, { user: signedOut, country: null });

  const { analytics, attribution } = await received(4);
  expect(analytics).toEqual([
    { name: 'app_open', params: { version: '3.2.17', ...common, ...nobody } },
    { name: 'unknown_event', params: { screen: '', ...common, ...nobody } },
    { name: 'login_success', params: { screen: 'login', ...common, ...somebody, userId: 7 } },
    { name: 'login_success', params: { screen: 'login', ...common, ...somebody, userId: 3 } },
  ]);
  expect(attribution[1]).toMatchObject({ eventToken: '' });
  // Of the token only the form is checked, six small letters or digits. The parameters become a
  // list of pairs with text values, so the id 7 turns into "7", and unlike in an object their
  // order counts.
  expect(attribution[2]).toEqual({
    eventToken: expect.stringMatching(/^[a-z0-9]{6}$/),
    callbackParams: Object.entries({ userId: '7', screen: 'login', ...common, ...somebody }).map(([key, value]) => ({
      key,
      value,
    })),
  });
});

test('a purchase goes out without the numbers that are none', async () => {
  const item = { item_id: '5', item_name: 'Mat', item_category: '' };
  const order = { affiliation: 'card', currency: 'AED', shipping: 10, transaction_id: 'T1' };
  // The price is NaN, since "soon" is no number, and is missing from the item on both sides. The
  // null value is dropped from analytics but goes to attribution as the text "null".
  service.logeCommercePurchaseEvent({
    ...order,
    value: null,
    items: [{ ...item, price: Number('soon'), quantity: 2 }],
  });
  service.logViewCartEvent({ currency: 'AED', value: 120, items: [] });

  const { analytics, attribution } = await received(2);
  // The exact match also shows that a purchase carries none of the common parameters.
  expect(analytics[0]).toEqual({ name: 'purchase', params: { ...order, items: [{ ...item, quantity: 2 }] } });
  // Attribution gets a smaller set, without affiliation and shipping, and the list must match in
  // length and order. A value of 120 is written as "120.0", and the items travel as one JSON text.
  expect(attribution).toMatchObject([
    {
      callbackParams: [
        { key: 'currency', value: 'AED' },
        { key: 'transactionId', value: 'T1' },
        { key: 'value', value: 'null' },
        { key: 'items', value: '[{"item_id":"5","item_name":"Mat","item_category":"","quantity":2}]' },
      ],
    },
    { callbackParams: [{ key: 'currency' }, { key: 'value', value: '120.0' }, { key: 'items', value: '[]' }] },
  ]);
});
