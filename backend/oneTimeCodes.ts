/*
 * Sends one-time codes to email addresses and phone numbers, and redeems them. The purpose read
 * from the body decides whether a session is needed, and it goes along to both sendCode and
 * redeemCode, so asking and verifying must name the same one. A redeemed code marks its receiver
 * as verified in the store.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { freeEmail } from './accounts.ts';
import { type CodePurpose, redeemCode, sendCode } from './codes.ts';
import { Refusal } from './refusal.ts';
import { accountInSession, signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, emailOf, required, textOf } from './values.ts';

/** Codes for addresses and numbers that a user wants to register, change or confirm. */
export function oneTimeCodeRoutes(app: FastifyInstance, store: Store): void {
  const send = (request: FastifyRequest) => {
    const body = bodyOf(request);
    const purpose = purposeOf(store, request);
    // An email goes first: if the body has one, the phone number isn't looked at.
    if (!body.email) return sendCode(store, purpose, required(body, 'phone_number'));
    // Who has an account already may still have to prove that its address is his.
    const email = emailOf(body.email);
    // For a change of email even the current address must pass freeEmail, as a new one is wanted.
    const isOwn = purpose !== 'change_email' && email === accountInSession(store, request)?.email;
    return sendCode(store, purpose, isOwn ? email : freeEmail(store, email));
  };
  app.post('/otps/generate', send);
  app.post('/otps/resend', send);

  app.post('/otps/verify', request => {
    const body = bodyOf(request);
    const purpose = purposeOf(store, request);
    const email = emailOf(body.email);
    const phone = textOf(body.phone_number);
    if (!email && !phone) required(body, 'email');
    if (email) redeemCode(store, purpose, email, textOf(body.email_otp));
    if (phone) redeemCode(store, purpose, phone, textOf(body.phone_otp));
    // Reached only once each given code has been accepted, so one refused code leaves both
    // receivers unmarked.
    for (const receiver of [email, phone]) if (receiver) store.data.verifiedReceivers.add(receiver);
    const account = accountInSession(store, request);
    const now = new Date().toISOString();
    // Only the account's present address or number gets the time. One that is about to replace it
    // doesn't match yet.
    if (account && account.email === email) account.emailConfirmedAt = now;
    if (account && account.phoneNumber === phone) account.phoneConfirmedAt = now;
    return {};
  });
}

/**
 * The element type lets the search below turn plain text into a CodePurpose without a cast.
 */
const purposes: CodePurpose[] = ['sign_up', 'change_email', 'change_phone', 'verify_address'];

/** Only a sign-up has no session yet. */
function purposeOf(store: Store, request: FastifyRequest): CodePurpose {
  const kind = textOf(bodyOf(request).kind);
  const purpose = purposes.find(candidate => candidate === kind);
  if (!purpose) throw new Refusal(422, 'unknown_kind', `There are no codes of the kind "${kind}".`);
  if (purpose !== 'sign_up') signedInAccount(store, request);
  return purpose;
}
