/*
 * Puts typical and borderline input through the form checks and compares the text key each
 * returns, null meaning right. The chassis numbers presume the Vesmar brand, which is the default:
 * for the other one the ZQN number would be right and the ZVK one wrong.
 */
import { expect, test } from 'vitest';
import {
  validateChassisNumber,
  validateCity,
  validateContactEmail,
  validateMobileNumber,
  validateName,
  validatePlate,
} from './validators.ts';

// Some rows sit right at a limit. 003123456 has an allowed length but starts with 00; the address
// with 45 letters is 51 characters long, one too many; the first ZVM number has 13 characters
// after its code instead of 14. "D " shrinks to one character once its gap is dropped, and a plate
// needs two. The accent in "Rene" is a character of its own, allowed as a mark.
test.each([
  [validateMobileNumber(' '), 'mobileBlankError'],
  [validateMobileNumber('123456'), 'invalidMobileNumber'],
  [validateMobileNumber('٠٥٠١٢٣٤٥٦'), 'invalidMobileNumber'],
  [validateMobileNumber('003123456'), 'invalidMobileNumber'],
  [validateMobileNumber('501234567'), null],
  [validateName('', 'last'), 'lastNameBlankError'],
  [validateName('ნინო', 'first'), null],
  [validateName("O’Brien-D'Arc", 'last'), null],
  [validateName('Layla 2', 'first'), 'nameValidationError'],
  [validateName('a'.repeat(21), 'first'), 'nameValidationError'],
  [validateName('Rene\u0301', 'first'), null],
  [validateCity('Երևան'), null],
  [validateCity('أبو ظبي'), null],
  [validateCity('D'), 'cityInvalidLengthError'],
  [validateContactEmail('a@b'), 'emailIsInvalid'],
  [validateContactEmail(`${'a'.repeat(45)}@b.com`), 'emailIsTooLong'],
  [validateContactEmail('a@b.com'), null],
  [validateChassisNumber(''), 'chassisNumberBlankError'],
  [validateChassisNumber('ZVM1234567890ABC'), 'chassisNumberInvalidError'],
  [validateChassisNumber('zvm1234567890abcd'), 'chassisNumberInvalidError'],
  [validateChassisNumber('ZQN1234567890ABCD'), 'chassisNumberInvalidError'],
  [validateChassisNumber('ZVK1234567890ABCD'), null],
  [validatePlate(''), null],
  [validatePlate('D48213'), null],
  [validatePlate('دبي48213'), null],
  [validatePlate('D 48213'), null],
  [validatePlate('دبي ٤٨٢١٣'), null],
  [validatePlate('D '), 'pleaseEnterValidPlateNumber'],
  [validatePlate('D'.repeat(21)), 'pleaseEnterValidPlateNumber'],
])('%j, expected %j', (result, expected) => {
  // The checks already ran while the table was built, so a test's name shows the result and not
  // the input.
  expect(result).toBe(expected);
});
