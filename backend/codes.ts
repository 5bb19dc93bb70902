/*
 * Issues six-digit one-time codes and checks them when they are typed in. sendCode stores one code
 * for each pair of purpose and receiver, and redeemCode looks it up under the same key and deletes
 * it on success. The time of sending and the count of wrong tries decide both when a code expires
 * and when another may be sent.
 */
import { randomInt } from 'node:crypto';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';

export type CodePurpose =
  | 'sign_in'
  | 'sign_up'
  | 'create_password'
  | 'forgot_password'
  | 'retrieve_email'
  | 'change_email'
  | 'change_phone'
  | 'verify_address'
  | 'address_phone';

const validForMs = 10 * 60 * 1000;
const allowedWrongTries = 5;

/** Sends a code, or only tells how long to wait when the last one has just been sent. */
export function sendCode(store: Store, purpose: CodePurpose, receiver: string): { remaining_time: number } {
  const { codes, newestCodes, facts } = store.data;
  const key = keyOf(purpose, receiver);
  const last = codes.get(key);
  const waited = last ? (Date.now() - last.sentAt) / 1000 : Number.POSITIVE_INFINITY;
  // A code used up by wrong tries does not hold back the next one. Otherwise, with a wait of 60
  // seconds and 12.3 gone, the answer is 48.
  if (last && last.wrongTries < allowedWrongTries && waited < facts.resend_seconds) {
    return { remaining_time: Math.ceil(facts.resend_seconds - waited) };
  }
  // The upper bound is excluded, so the number has at most six digits. Padding turns 4217 into
  // 004217.
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  codes.set(key, { code, sentAt: Date.now(), wrongTries: 0 });
  newestCodes[receiver] = code;
  store.print(`One-time code for ${receiver}: ${code}`);
  return { remaining_time: facts.resend_seconds };
}

/** Accepts the right code once and refuses everything else. */
export function redeemCode(store: Store, purpose: CodePurpose, receiver: string, typed: string): void {
  const key = keyOf(purpose, receiver);
  const sent = store.data.codes.get(key);
  // Checked before the code is compared, so after five wrong tries even the right one is refused.
  // The fifth itself still answers 'invalid_otp'.
  if (!sent || Date.now() - sent.sentAt > validForMs || sent.wrongTries >= allowedWrongTries) {
    throw new Refusal(422, 'expired_otp');
  }
  if (sent.code !== typed) {
    sent.wrongTries += 1;
    throw new Refusal(422, 'invalid_otp');
  }
  store.data.codes.delete(key);
}

const keyOf = (purpose: CodePurpose, receiver: string): string => `${purpose} ${receiver}`;
