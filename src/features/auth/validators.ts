import { type ValidationResult, validateNotEmpty } from '#frame/forms/validators.ts';

/** A new address in place of another is asked for in other words. */
export function validateEmailFormat(email: string, { isNewEmail = false } = {}): ValidationResult {
  if (!email) return 'emailEmptyError';
  if (emailPattern.test(email)) return null;
  return isNewEmail ? 'newEmailEmptyMessage' : 'emailIsInvalid';
}

export const validateLoginPassword = (password: string): ValidationResult => (password ? null : 'passwordEmptyError');

export function validatePasswordComplexity(password: string): ValidationResult {
  if (!password) return 'passwordEmptyError';
  return strongPassword.test(password) ? null : 'passwordComplexityError';
}

export function validateConfirmPassword(password: string, confirmation: string): ValidationResult {
  if (!confirmation) return 'confirmPasswordEmpty';
  return confirmation === password ? null : 'confirmPasswordErrorMessage';
}

export const validateRequiredParams = (value: string) => validateNotEmpty(value, 'commonRequiredParamsMissing');

export const validateRegistrationCountry = (country: string) => validateNotEmpty(country, 'countryBlankError');

/** Quoted local parts and addresses of machines in brackets are allowed too. */
const emailPattern =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[\d{1,3}\.\d{1,3}\.\d{1,3}\.\d{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;

const strongPassword = /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)(?=.*[!@#$%^&*()\-_=+{};:,<.>]).{8,16}$/;

/** The same for devices that propose a password. */
export const newPasswordRules =
  'minlength: 8; maxlength: 16; required: lower; required: upper; required: digit; required: [-!@#$%^&*()_=+{};:,<.>];';
