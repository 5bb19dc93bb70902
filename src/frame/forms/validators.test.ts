import { expect, test } from 'vitest';
import { validateContactEmail, validateMobileNumber, validateName } from './validators.ts';

test.each([
  [validateMobileNumber(' '), 'mobileBlankError'],
  [validateMobileNumber('123456'), 'invalidMobileNumber'],
  [validateMobileNumber('٠٥٠١٢٣٤٥٦'), 'invalidMobileNumber'],
  [validateMobileNumber('501234567'), null],
  [validateName('', 'last'), 'lastNameBlankError'],
  [validateName('ნინო', 'first'), null],
  [validateName("O’Brien-D'Arc", 'last'), null],
  [validateName('Layla 2', 'first'), 'nameValidationError'],
  [validateName('a'.repeat(21), 'first'), 'nameValidationError'],
  [validateContactEmail('a@b'), 'emailIsInvalid'],
  [validateContactEmail(`${'a'.repeat(45)}@b.com`), 'emailIsInvalid'],
  [validateContactEmail('a@b.com'), null],
])('%j, expected %j', (result, expected) => {
  expect(result).toBe(expected);
});
