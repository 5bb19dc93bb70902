/*
 * Checks how the refusal to share and the real interests displace each other in the picker's
 * result, and how that bears on whether there is an answer and a change.
 */
import { expect, test } from 'vitest';
import type { InterestItem } from '#data/models/interest.ts';
import { chosenOf } from './chosenInterests.ts';
import { InterestPickerCubit } from './InterestPickerCubit.ts';

const notShared = 1;
/**
 * The refusal stands between two interests, so a result that moved it would differ from the given
 * list and count as changed.
 */
const items = (...chosen: number[]): InterestItem[] =>
  [2, notShared, 3].map(id => ({ id, name: `${id}`, type: 'general', isSelected: chosen.includes(id) }));
const pickerWith = (...chosen: number[]) => new InterestPickerCubit(items(...chosen));
const chosenIds = (picker: InterestPickerCubit) => chosenOf(picker.items).map(({ id }) => id);

test('who prefers not to share drops his interests, and gets them back when he changes his mind', () => {
  const picker = pickerWith(2, 3);
  picker.setPreferNotToShare(true);
  expect(chosenIds(picker)).toEqual([notShared]);
  picker.setPreferNotToShare(false);
  expect(chosenIds(picker)).toEqual([2, 3]);
  expect(picker.hasChanged).toBe(false);
});

test('an answer given earlier is shown, and taking it back leaves nothing to confirm', () => {
  const picker = pickerWith(notShared);
  expect([picker.state.prefersNotToShare, picker.isAnswered]).toEqual([true, true]);
  picker.setPreferNotToShare(false);
  // Nothing is chosen now, which is no answer, yet it differs from the refusal given at first.
  expect([picker.isAnswered, picker.hasChanged]).toEqual([false, true]);
  picker.toggleInterest(3);
  expect(chosenIds(picker)).toEqual([3]);
});
