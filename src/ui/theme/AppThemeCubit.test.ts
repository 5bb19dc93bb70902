/*
 * Runs a chosen or stored look through the cubit and the real preference it writes, for both
 * brands. Every case shares that one key, so it is removed before each.
 */
import { beforeEach, expect, test } from 'vitest';
import { CarFamily } from '#data/models/enumerations.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { AppThemeCubit } from './AppThemeCubit.ts';

const key = 'selected_theme_type';

beforeEach(() => void preferences.remove(key));

test.each([
  ['the second brand', false, CarFamily.stratavale, 'strataveil'],
  ['the second brand', false, CarFamily.bastrel, 'bastrel'],
  ['the second brand', false, null, 'quenmoor'],
  ['the first brand', true, CarFamily.tiravon, 'vesmar'],
])('%s shows the look of the vehicle and finds it again', (_, isVesmar, family, look) => {
  const theme = new AppThemeCubit(isVesmar);
  // Another look is stored first, so the null row shows that a missing family overwrites it with
  // quenmoor.
  theme.selectCarFamilyTheme(CarFamily.tiravon);
  theme.selectCarFamilyTheme(family);
  expect([theme.state, preferences.text(key), new AppThemeCubit(isVesmar).state]).toEqual([look, look, look]);
});

// Matching is exact: "Tiravon" fails by its capital, "vesmar" because no family has that look.
test.each([
  [null, 'quenmoor'],
  ['Tiravon', 'quenmoor'],
  ['vesmar', 'quenmoor'],
  ['tiravon', 'tiravon'],
])('the second brand starts from the stored look %s as %s', (stored, look) => {
  if (stored) preferences.set(key, stored);
  expect(new AppThemeCubit(false).state).toBe(look);
  expect(new AppThemeCubit(true).state).toBe('vesmar');
});
