/*
 * Keeps track of who is signed in. A random token in a cookie is the key to an entry in
 * store.data.sessions, which holds the account's id and the start time. signedInAccount is for
 * calls that need an account and throws without one, while accountInSession leaves that decision
 * to the caller. Age counts from the start, and using a session does not prolong it.
 */
import { randomBytes } from 'node:crypto';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Account } from './data/accounts.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';
import { sentLocaleOf } from './values.ts';

const cookieName = 'KVX_SESSION';

export function startSession(store: Store, reply: FastifyReply, account: Account): void {
  // 24 bytes become 32 characters, none of them a semicolon or an equals sign, which the cookie
  // header uses itself.
  const token = randomBytes(24).toString('base64url');
  store.data.sessions.set(token, { accountId: account.id, startedAt: Date.now() });
  // The cookie has no end date of its own; accountInSession judges the age on the server.
  reply.header('set-cookie', `${cookieName}=${token}; Path=/; HttpOnly; SameSite=Lax`);
}

export function endSession(store: Store, request: FastifyRequest): void {
  store.data.sessions.delete(sessionToken(request));
}

export function endSessionsOf(store: Store, account: Account, except = ''): void {
  // A Map allows entries to be deleted while it is being walked through. The token in except
  // survives, so a caller can keep one session open.
  for (const [token, session] of store.data.sessions) {
    if (session.accountId === account.id && token !== except) store.data.sessions.delete(token);
  }
}

/** The account that asks; a missing or expired session is refused with status 401. */
export function signedInAccount(store: Store, request: FastifyRequest): Account {
  const account = accountInSession(store, request);
  if (account) {
    // The language of the latest call is remembered on the account; a call that names none leaves
    // it as it was.
    account.locale = sentLocaleOf(request) || account.locale;
    return account;
  }
  store.data.sessions.delete(sessionToken(request));
  throw new Refusal(401, 'unauthorized');
}

/** For calls that somebody without an account may send too. */
export function accountInSession(store: Store, request: FastifyRequest): Account | undefined {
  const session = store.data.sessions.get(sessionToken(request));
  // The limit is read on every call, so changing it affects sessions already open. With 0 seconds
  // no session is alive, as the age is never below 0.
  const isAlive = session && Date.now() - session.startedAt < store.data.facts.session_seconds * 1000;
  return isAlive ? store.data.accounts.find(({ id }) => id === session.accountId) : undefined;
}

export function sessionToken(request: FastifyRequest): string {
  const cookies = (request.headers.cookie ?? '').split(';').map(cookie => cookie.trim());
  // "a=1; KVX_SESSION=abc" gives "abc". The equals sign belongs to the prefix, so a cookie whose
  // name merely begins alike does not match.
  return cookies.find(cookie => cookie.startsWith(`${cookieName}=`))?.slice(cookieName.length + 1) ?? '';
}
