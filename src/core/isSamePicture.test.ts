/*
 * Checks that two addresses count as one picture when they differ only in what a signature
 * changes.
 */
import { expect, test } from 'vitest';
import { isSamePicture } from './isSamePicture.ts';

const signed = (name: string, day: string) =>
  `https://files.example/${name}.jpg?X-Amz-Date=${day}&X-Amz-Expires=600&X-Amz-Signature=${day}f`;

// Parameters such as "st" are ignored only beside a signature: without one, "?st=1" and "?st=2"
// are two pictures.
test.each([
  ['signed anew', signed('car', '1'), signed('car', '2'), true],
  ['another one, signed', signed('car', '1'), signed('new', '1'), false],
  ['signed otherwise', '/car.jpg?se=2026&sig=a', '/car.jpg?se=2027&sig=b', true],
  ['another one by its id', '/file?id=1&sig=a', '/file?id=2&sig=b', false],
  ["another one that isn't signed", '/car?st=1', '/car?st=2', false],
  ['another version', '/car.jpg?version=1', '/car.jpg?version=2', false],
  ['none', null, undefined, true],
  ['the first one', null, '/car.jpg', false],
])('%s: %s and %s', (_, one, other, isSame) => expect(isSamePicture(one, other)).toBe(isSame));
