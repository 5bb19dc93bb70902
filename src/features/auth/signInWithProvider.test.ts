/*
 * Tests signing in by an identity provider, with Facebook's methods replaced by spies so that
 * nothing leaves the machine.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { registerServices } from '#frame/registerServices.ts';
import { identityProviders } from '#platform/identityProviders.ts';
import { signInWithProvider } from './signInWithProvider.ts';

registerServices();
const facebook = identityProviders.facebook;
const signOut = vi.spyOn(facebook, 'signOut').mockResolvedValue();
const signIn = vi.spyOn(facebook, 'signIn');
// Forgets the calls between tests, so the order checked below is that of one test alone.
beforeEach(() => vi.clearAllMocks());

test('a provider tells who the user is', async () => {
  const details = { email: '', firstName: 'Maya', lastName: 'Al Farsi' };
  signIn.mockResolvedValue({ id: 'f-1', ...details });
  expect(await signInWithProvider('facebook')).toEqual({
    ok: true,
    value: { authType: 'facebook', socialId: 'f-1', ...details },
  });
  expect(signOut).toHaveBeenCalledBefore(signIn);
});

test('turning back is no failure, but a provider that breaks off is', async () => {
  signIn.mockResolvedValue(null);
  expect(await signInWithProvider('facebook')).toEqual({ ok: true, value: null });
  // The error names an account and its address; the user must get the common message instead.
  signIn.mockRejectedValue(new Error('f-1 of maya@example.com'));
  expect(await signInWithProvider('facebook')).toMatchObject({ failure: { message: 'Something went wrong' } });
});
