/*
 * Checks plate and mileage, giving null or the key of a message. Emptiness is tested first, so it
 * has its own message.
 */
import { plainPlate, type ValidationResult, validateNotEmpty } from '#frame/forms/validators.ts';

/** What the backend has stored is right, however it is written. */
export const plateFault = (plate: string, stored: string | null | undefined): ValidationResult =>
  validateNotEmpty(plate, 'plateNumberEmptyErrorMessage') ??
  (plate === stored || /^[\u0621-\u064AA-Za-z0-9]{1,20}$/.test(plainPlate(plate))
    ? null
    : 'plateNumberInvalidErrorMessage');

export const mileageFault = (mileage: string): ValidationResult =>
  validateNotEmpty(mileage, 'mileageEmptyErrorMessage') ?? mileageRangeFault(mileage);

/**
 * Both bounds are included: 500 passes, 499 does not. Text that is no number fails both
 * comparisons.
 */
export const mileageRangeFault = (mileage: string): ValidationResult =>
  Number(mileage) >= 500 && Number(mileage) <= 999_999 ? null : 'mileageValidationErrorMessage';
