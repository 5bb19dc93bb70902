import { westernDigits } from '#core/textFilters.ts';
import { NameType } from '#data/models/enumerations.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import type { TextKey } from '#l10n/texts.ts';

/** What is wrong with a field: the key of the text that says so, or null when it is right. */
export type ValidationResult = TextKey | null;

export const validateNotEmpty = (value: string, message: TextKey): ValidationResult => (value.trim() ? null : message);

export const validateMobileNumber = (number: string): ValidationResult =>
  validateNotEmpty(number, 'mobileBlankError') ?? (/^(?!00)\d{7,10}$/.test(number) ? null : 'invalidMobileNumber');

export const validateName = (name: string, type: NameType): ValidationResult =>
  validateNotEmpty(name, type === NameType.first ? 'firstNameBlankError' : 'lastNameBlankError') ??
  (/^[\p{L}\p{M} ,.'’-]{2,20}$/u.test(name) ? null : 'nameValidationError');

export const validateCity = (city: string): ValidationResult =>
  validateNotEmpty(city, 'cityBlankError') ??
  (/^[\p{L}\p{M} .'’-]{2,20}$/u.test(city) ? null : 'cityInvalidLengthError');

/** For the address of a contact person, who needs no account. */
export function validateContactEmail(email: string): ValidationResult {
  if (!/^[^@]+@[^@]+\.[^@]+$/.test(email)) return 'emailIsInvalid';
  return email.length > 50 ? 'emailIsTooLong' : null;
}

/** One that is left out is right. */
export const validatePlate = (plate: string): ValidationResult =>
  /^(|[\u0621-\u064AA-Za-z0-9]{2,20})$/.test(plainPlate(plate)) ? null : 'pleaseEnterValidPlateNumber';

/** As it is kept: without the gaps and hyphens on the vehicle, and in Arabic letters where a keyboard has Persian ones. */
export const plainPlate = (plate: string): string =>
  westernDigits(plate)
    .replace(/[\s\p{Pd}\p{Cf}]/gu, '')
    .replaceAll('ی', 'ي')
    .replaceAll('ک', 'ك');

/** The maker's codes of the brand, then what tells the vehicle. */
const chassisNumber = isVesmarBrand ? /^(ZVM|ZVK)+[A-Z0-9]{14}/ : /^ZQN+[A-Z0-9]{14}/;

export const validateChassisNumber = (number: string): ValidationResult =>
  validateNotEmpty(number, 'chassisNumberBlankError') ??
  (chassisNumber.test(number) ? null : 'chassisNumberInvalidError');
