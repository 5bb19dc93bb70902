/*
 * Confirms a phone number or an email address with a one-time code. Both go through one function,
 * fed by a table that names the texts, the user field and the setter for that kind of contact.
 */
import type { OtpRequest } from '#blocks/oneTimeCode/otpCalls.ts';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/**
 * The literal types that "as const" keeps let confirmedAt and setConfirmedAt be used as keys of
 * the user's data and of the cubit.
 */
const phone = {
  purpose: 'verifyAddress',
  sentMessage: 'otpMessagePhone',
  confirmedAt: 'phone_confirmed_at',
  setConfirmedAt: 'setPhoneConfirmedAt',
  successMessage: 'phoneVerificationSuccessMessage',
} as const;

const email = {
  purpose: 'signUpEmail',
  sentMessage: 'otpMessageEmail',
  confirmedAt: 'email_confirmed_at',
  setConfirmedAt: 'setEmailConfirmedAt',
  successMessage: 'emailVerificationSuccessMessage',
} as const;

export const verifyPhone = (phone_code: string, phone_number: string) => verify(phone, { phone_code, phone_number });
export const verifyEmail = (address: string) => verify(email, { email: address });

/** Has the user prove by a code that he can be reached there. */
async function verify(contact: typeof phone | typeof email, request: OtpRequest<'verifyAddress'>): Promise<void> {
  const { purpose, sentMessage, confirmedAt, setConfirmedAt, successMessage } = contact;
  const user = get(UserDataCubit);
  const isVerified = await showOtpSheet({
    purpose,
    request,
    message: text(sentMessage),
    // The check passed along counts the contact as confirmed once its timestamp is no longer null.
    settle: send => user.confirm(send, now => now[confirmedAt] !== null),
  });
  if (!isVerified) return;
  // The time is the device's own, in UTC. The profile rows test this field for null, so any time
  // makes them show the contact as verified.
  user[setConfirmedAt](new Date().toISOString());
  showToastMessage(text(successMessage));
}
