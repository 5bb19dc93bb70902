import { expect, test } from 'vitest';
import {
  validateConfirmPassword,
  validateEmailFormat,
  validatePasswordComplexity,
  validateRegistrationCountry,
} from './validators.ts';

test.each([
  [validateEmailFormat(''), 'emailEmptyError'],
  [validateEmailFormat('a.b@mail.example.ae'), null],
  [validateEmailFormat('a@[192.168.1.1]'), null],
  [validateEmailFormat('a@example.e'), 'emailIsInvalid'],
  [validateEmailFormat('a b@example.ae'), 'emailIsInvalid'],
  [validatePasswordComplexity(''), 'passwordEmptyError'],
  [validatePasswordComplexity('Drive-27'), null],
  [validatePasswordComplexity('Drive-2'), 'passwordComplexityError'],
  [validatePasswordComplexity('drive-27'), 'passwordComplexityError'],
  [validatePasswordComplexity('Drive-27890123456'), 'passwordComplexityError'],
  [validateConfirmPassword('', ''), 'confirmPasswordEmpty'],
  [validateConfirmPassword('Drive-27', 'drive-27'), 'confirmPasswordErrorMessage'],
  [validateRegistrationCountry('  '), 'countryBlankError'],
])('check %#', (found, expected) => expect(found).toBe(expected));
