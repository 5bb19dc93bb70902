/*
 * Fills the calendar and the preferences with traces of a user and his car, has them forgotten and
 * compares what is left. Both stores write into one map, so a single comparison covers them.
 */
import { expect, test, vi } from 'vitest';
import { addBookingReminders } from '#blocks/reminders/bookingReminders.ts';
import { scheduleExpiryReminders } from '#blocks/reminders/expiryReminders.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { browserCalendar } from '#platform/browserCalendar.ts';
import { forgetForGood } from './forgetForGood.ts';

const kept = new Map<string, string>();
vi.mock('@capacitor/preferences', () => ({
  Preferences: {
    set: async ({ key, value }: { key: string; value: string }) => void kept.set(key, value),
    remove: async ({ key }: { key: string }) => void kept.delete(key),
  },
}));
// The calendar's key is ignored: whatever is written to localStorage lands under 'calendar'.
vi.stubGlobal('localStorage', {
  getItem: () => kept.get('calendar') ?? null,
  setItem: (_: string, value: string) => kept.set('calendar', value),
});

test('who has his account deleted leaves neither reminders nor notes about him and his vehicles', async () => {
  // Dates in 2090 lie far enough ahead for reminders to be set.
  const papers = { registration_expire_at: '2090-05-01T00:00:00.000Z', registration_expiry_reminder: true };
  const car = vehicleFromJson({ id: 50, owner: true, ...papers });
  const user = { ...emptyUserProfile, id: 7, cars: [car] };
  await addBookingReminders({ state: { user } } as never, { id: 1, moment: new Date(2090, 0), detail: '' });
  await scheduleExpiryReminders(car);
  await preferences.set('request_extended_warranty_50', '2090');
  await preferences.set('payment_of_7', '{}');
  // Belongs to user 70 and must survive the removal for user 7, though its key begins with
  // 'payment_of_7'.
  await preferences.set('payment_of_70', '{}');
  expect(browserCalendar.entries).toHaveLength(6);

  await forgetForGood(user);
  // The emptied calendar is still written, as '[]'. It comes first because a map keeps the order
  // in which keys were first set.
  expect([...kept]).toEqual([
    ['calendar', '[]'],
    ['payment_of_70', '{}'],
  ]);
});
