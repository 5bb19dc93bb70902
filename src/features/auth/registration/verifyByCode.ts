/*
 * Opens the sheet for a one-time code and, once the code is confirmed, tells the registration bloc
 * what has been verified. The e-mail variant also answers its caller, who submits the login data
 * again.
 */
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { text } from '#l10n/texts.ts';
import type { RegistrationBloc } from './RegistrationBloc.ts';
import { phoneOf } from './signUp.ts';

/** Sends a code to the typed address. Answers whether the user has got it. */
export async function verifyEmail(registration: RegistrationBloc): Promise<boolean> {
  // Read once, before the sheet opens: the event must name the address that the code went to.
  const { email } = registration.state.form;
  const message = text('otpMessageEmail');
  const settle = registration.settleEmailCode;
  const isVerified = Boolean(await showOtpSheet({ purpose: 'signUpEmail', request: { email }, message, settle }));
  if (isVerified) registration.add({ type: 'EmailVerifiedEvent', email });
  return isVerified;
}

export async function verifyPhone(registration: RegistrationBloc): Promise<void> {
  const phone = phoneOf(registration.state);
  const message = text('otpMessagePhone');
  const isVerified = await showOtpSheet({ purpose: 'signUpPhone', request: phone, message });
  if (isVerified) registration.add({ type: 'PhoneVerifiedEvent', phone });
}
