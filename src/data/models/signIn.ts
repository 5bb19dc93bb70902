import type * as v from 'valibot';
import { integer, list, optional, reader, record, text, withDefault } from './json.ts';
import { type UserProfile, userProfileFromJson } from './user.ts';

/** The seconds until a new one-time password may be asked for. */
const otpRemainingTime = record('OtpRemainingTime', { remaining_time: withDefault(integer, 0) });

const retrieveEmailResult = record('RetrieveEmailResult', {
  registered_email: optional(text),
  information: optional(text),
});

/** Allows one change of a forgotten password. */
const passwordResetToken = record('PasswordResetToken', { password_token: text });

/** A way of signing up: "regular" with a vehicle, all others without. */
const registrationType = record('RegistrationType', {
  name: text,
  key: text,
  icon: withDefault(text, ''),
});

export type OtpRemainingTime = v.InferOutput<typeof otpRemainingTime>;
export type RetrieveEmailResult = v.InferOutput<typeof retrieveEmailResult>;
export type RegistrationType = v.InferOutput<typeof registrationType>;

export const otpRemainingTimeFromJson = reader(otpRemainingTime);
export const retrieveEmailResultFromJson = reader(retrieveEmailResult);
export const passwordResetTokenFromJson = reader(passwordResetToken);
export const registrationTypesFromJson = reader(list(registrationType));

/** Somebody who was invited is signed in at once, or first has to type a code that was sent to him. */
export const createPasswordReplyFromJson = (json: unknown): UserProfile | OtpRemainingTime =>
  'id' in Object(json) ? userProfileFromJson(json) : otpRemainingTimeFromJson(json);
