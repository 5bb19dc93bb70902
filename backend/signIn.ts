/*
 * Signs users in with two calls to the same address, and out again. The first call gets a code
 * sent, the second repeats the credentials with that code and receives the session cookie and the
 * profile. accountThatSignsIn runs in both, before the code is looked at, so a wrong password does
 * not cost a code.
 */
import type { FastifyInstance } from 'fastify';
import { accountByEmail, accountByProvider, linkProvider, providerIdIn } from './accounts.ts';
import { redeemCode, sendCode } from './codes.ts';
import type { Account } from './data/accounts.ts';
import { profileOf } from './profile.ts';
import { Refusal } from './refusal.ts';
import { endSession, signedInAccount, startSession } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, emailOf, localeOf, textOf, type Values } from './values.ts';

export function signInRoutes(app: FastifyInstance, store: Store): void {
  // Both steps carry the password; only the second one carries the code and opens a session.
  app.post('/sign_in', (request, reply) => {
    const body = bodyOf(request);
    const account = accountThatSignsIn(store, body);
    const code = textOf(body.otp);
    if (!code) return sendCode(store, 'sign_in', account.email);
    // A code that is not accepted throws here, so no provider is linked and no session starts.
    redeemCode(store, 'sign_in', account.email, code);
    if (body.migrate_account === true) linkProvider(account, body);
    startSession(store, reply, account);
    return profileOf(account, localeOf(request));
  });

  app.post('/logout', request => {
    // This throws without a live session. It has to come before endSession, since the account is
    // found through the session.
    signedInAccount(store, request).deviceToken = null;
    endSession(store, request);
    return {};
  });
}

function accountThatSignsIn(store: Store, body: Values): Account {
  const provider = providerIdIn(body);
  const named = accountByEmail(store, emailOf(body.email));
  if (provider) {
    // An account already linked to the provider's id wins over the one with the given email, which
    // serves those not linked yet.
    const account = accountByProvider(store, provider) ?? named;
    if (!account) throw new Refusal(404, 'not_registered');
    return account;
  }
  // An unknown email, an account without a password and a wrong password are refused alike, so the
  // answer does not tell which it was.
  if (!named?.password || named.password !== body.password) throw new Refusal(406, 'not_acceptable');
  return named;
}
