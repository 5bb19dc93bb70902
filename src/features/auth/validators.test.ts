/*
 * Tests the validators by the text keys they answer with, null meaning valid. It also holds the
 * password pattern, the rules for devices and the translated hints to the same set of signs.
 */
import { expect, test } from 'vitest';
import { loadLocale, supportedLocales } from '#l10n/locales.ts';
import {
  newPasswordRules,
  validateConfirmPassword,
  validateEmailFormat,
  validatePasswordComplexity,
  validateRegistrationCountry,
} from './validators.ts';

// The lengths sit at the limits: 'Drive-27' has 8 characters and passes, 'Drive-2' has 7 and the
// longest has 17, one too many.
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

test('the hint below a new password, in every language, and its rules for devices name the signs that it can have', async () => {
  // Codes 33 to 126, the visible ASCII characters, less letters and digits: 32 signs.
  const signs = Array.from({ length: 94 }, (_, index) => String.fromCharCode(33 + index)).filter(sign =>
    /[^A-Za-z\d]/.test(sign),
  );
  // 'Drive27' meets every other rule and the sign makes it 8 long, so the sign alone decides.
  const accepted = signs.filter(sign => !validatePasswordComplexity(`Drive27${sign}`)).sort();
  expect([...(/\[(.*)\]/.exec(newPasswordRules)?.[1] ?? '')].sort()).toEqual(accepted);
  for (const locale of supportedLocales) {
    const hint = (await loadLocale(locale)).table.passwordInfoNew;
    // Each translation must therefore end with the signs, '!' first and single spaces between
    // them.
    expect(hint.slice(hint.indexOf('!')).split(' ').sort(), locale).toEqual(accepted);
  }
});
