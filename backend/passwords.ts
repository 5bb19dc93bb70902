/*
 * Sets a new password, either for somebody who forgot the old one or for a signed-in user who
 * gives it. The first way takes three calls in order: a code is sent to the address, the code is
 * exchanged for a token, and the token is spent together with the new password. The store keeps
 * each token with the address it was issued for.
 */
import { randomBytes } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { acceptablePassword, accountByEmail } from './accounts.ts';
import { redeemCode, sendCode } from './codes.ts';
import { Refusal } from './refusal.ts';
import { endSessionsOf, sessionToken, signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, emailOf, textOf } from './values.ts';

export function passwordRoutes(app: FastifyInstance, store: Store): void {
  const sendResetCode = (request: FastifyRequest) =>
    sendCode(store, 'forgot_password', registeredEmail(store, bodyOf(request).email));
  app.post('/passwords/forgot_password', sendResetCode);
  app.post('/otps/resend_common_otp', sendResetCode);

  app.post('/passwords', request => {
    const body = bodyOf(request);
    const email = registeredEmail(store, body.email);
    redeemCode(store, 'forgot_password', email, textOf(body.password_code));
    const token = randomBytes(24).toString('base64url');
    store.data.passwordTokens.set(token, email);
    return { password_token: token };
  });

  app.put('/passwords', request => {
    const body = bodyOf(request);
    const token = textOf(body.password_token);
    const email = store.data.passwordTokens.get(token);
    // The token counts only with its own address; an unknown token, a different address and an
    // address without an account all end in the same refusal.
    const account = email && email === emailOf(body.email) ? accountByEmail(store, email) : undefined;
    if (!account) throw new Refusal(422, 'invalid_token');
    // The token is deleted only after this line, so if the new password is refused, the same token
    // can be used for another try.
    account.password = acceptablePassword(body.new_password);
    store.data.passwordTokens.delete(token);
    endSessionsOf(store, account);
    return {};
  });

  app.patch('/users/password', request => {
    const account = signedInAccount(store, request);
    const body = bodyOf(request);
    if (account.password !== body.password) throw new Refusal(422, 'wrong_password');
    account.password = acceptablePassword(body.new_password);
    endSessionsOf(store, account, sessionToken(request));
    return {};
  });
}

function registeredEmail(store: Store, value: unknown): string {
  const email = emailOf(value);
  if (!accountByEmail(store, email)) throw new Refusal(404, 'unknown_email');
  return email;
}
