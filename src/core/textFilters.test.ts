/*
 * Runs each text filter on an edit and checks both the text that is left and where the caret ends
 * up. Each row gives the text before the edit, the edited text and the expected result.
 */
import { expect, test } from 'vitest';
import {
  allowedCharactersInputFilter,
  applyTextFilters,
  digitsInputFilter,
  emojiStripInputFilter,
  lengthInputFilter,
  nationalNumberInputFilter,
  passwordCharacterPattern,
  upperCaseInputFilter,
  wholeNumberInputFilter,
} from './textFilters.ts';

/**
 * A space, a backslash and accented letters are outside this pattern, so they are dropped one by
 * one.
 */
const password = allowedCharactersInputFilter(passwordCharacterPattern);

// "|" marks the caret.
test.each([
  ['a refused character typed mid-text', password, 'abcd', 'ab |cd', 'ab|cd'],
  ['refused characters pasted with good ones', password, 'ad', 'a\\b é|d', 'ab|d'],
  ['every allowed sign', password, '', '@`"!#$%^&*()_+-=[]{};:\',.<>/?~Az09|', '@`"!#$%^&*()_+-=[]{};:\',.<>/?~Az09|'],
  ['digits of every keyboard', digitsInputFilter, '', '+05٤ a۴|1', '0544|1'],
  ['a number pasted with its code', nationalNumberInputFilter('971'), '', '+971 50 123|', '50123|'],
  ['one with the code as it is dialled', nationalNumberInputFilter('971'), '', '00971 50 123|', '50123|'],
  ['a number that begins like its code', nationalNumberInputFilter('7'), '', '701 234|', '701234|'],
  ['a plus sign whose code is still being typed', nationalNumberInputFilter('971'), '+9', '+97|', '+97|'],
  ['a number whose code is not known yet', wholeNumberInputFilter, '', '+961 3 12|3', '+961312|3'],
  ['one with its code as it is dialled', wholeNumberInputFilter, '', '٠٠961 3 12|3', '+961312|3'],
  ['one without its code', wholeNumberInputFilter, '', '03 12|3', '0312|3'],
  ['capitals', upperCaseInputFilter, 'a2', 'ab|2', 'AB|2'],
  ['an emoji typed mid-text', emojiStripInputFilter, 'hi', 'h😀|i', 'h|i'],
  ['emoji of every make', emojiStripInputFilter, '', 'a👩🏽‍💻🇫🇷1️⃣❤️⭐⌚🟢🏴󠁧󠁢󠁳󠁣󠁴󠁿🫠é ع ©|', 'a1é ع ©|'],
  ['a text pasted where there is less room', lengthInputFilter(4), 'abc', 'axyz|bc', 'ax|bc'],
  ['a text that is filled in behind the caret', lengthInputFilter(3), 'ab', 'v|wxyz', 'v|wx'],
  ['a deletion in a text that is too long', lengthInputFilter(2), 'abcd', 'a|cd', 'a|cd'],
])('%s', (_, filter, before, edited, expected) => {
  // The bar's index is the caret once the bar is taken out: "ab |cd" becomes "ab cd" with the
  // caret at 3.
  const { value, caret } = filter(before, edited.replace('|', ''), edited.indexOf('|'));
  expect(`${value.slice(0, caret)}|${value.slice(caret)}`).toBe(expected);
});

test('filters apply in turn', () => {
  const capitals = [emojiStripInputFilter, upperCaseInputFilter];
  // The emoji takes two UTF-16 units, so caret 2 stands right behind it; once it is stripped,
  // nothing is left before the caret.
  expect(applyTextFilters(capitals, 'ab', '😀ab', 2)).toEqual({ value: 'AB', caret: 0 });
  // The order matters: the comma goes first, so all six digits fit. Cut to six characters first,
  // "148,200" would become "148,20" and lose its last zero.
  const mileage = [digitsInputFilter, lengthInputFilter(6)];
  expect(applyTextFilters(mileage, '', '148,200', 7)).toEqual({ value: '148200', caret: 6 });
});
