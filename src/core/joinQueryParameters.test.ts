/*
 * Checks how values join an address that has a query, a bare question mark or a fragment.
 */
import { expect, test } from 'vitest';
import { joinQueryParameters } from './joinQueryParameters.ts';

// False is a value and stays, whereas null, undefined and an empty text are dropped.
test.each([
  ['https://a.example/b', { a: 1, b: '', c: 'x', d: null }, 'https://a.example/b?a=1&c=x'],
  ['https://a.example/b?z=0', { a: 'x&y=1', 'ü ': 'ä#' }, 'https://a.example/b?z=0&a=x%26y%3D1&%C3%BC%20=%C3%A4%23'],
  ['https://a.example/b?', { a: false }, 'https://a.example/b?a=false'],
  ['https://a.example/b#top', { a: 1 }, 'https://a.example/b?a=1#top'],
  ['https://a.example/b', { a: undefined }, 'https://a.example/b'],
])('%s with %j', (address, parameters, joined) => {
  expect(joinQueryParameters(address, parameters)).toBe(joined);
});
