/*
 * Checks which options myInfoOptions offers for each way of signing in, and in which order.
 */
import { expect, test } from 'vitest';
import { emptyUserProfile, type UserProfile } from '#data/models/user.ts';
import { myInfoOptions } from './myInfoOptions.ts';

/**
 * With both flags off, the email option can come from the sign-in type alone; the last row turns
 * email_editable on again.
 */
const fixed = { email_editable: false, phone_editable: false };

test.each<[who: string, user: Partial<UserProfile>, options: string[]]>([
  ['a password', fixed, ['phoneNumber', 'email', 'password']],
  ['a provider', { ...fixed, type: 'google' }, ['phoneNumber']],
  ['a provider that knows no address', { ...fixed, type: 'apple', email_editable: true }, ['phoneNumber', 'email']],
])('what somebody who signs in with %s may change', (_, user, options) => {
  expect(myInfoOptions({ ...emptyUserProfile, ...user })).toEqual(['personalDetail', ...options, 'deleteAccount']);
});
