import { resolveObjectURL } from 'node:buffer';
import { beforeEach, expect, test, vi } from 'vitest';
import {
  catchUpPictures,
  followPicture,
  forgetUserPictures,
  openedPicture,
  openPicture,
  renewPicture,
} from './pictureCache.ts';

const car = 'https://files.example/car.jpg';
const signed = (day: number) => `${car}?X-Amz-Expires=600&X-Amz-Signature=${day}`;

/** What the server has. It marks each file by its content. */
let file = '';
const load = vi.fn(async (_: string, { headers }: RequestInit) =>
  new Headers(headers).get('if-none-match') === file
    ? new Response(null, { status: 304 })
    : new Response(file, { headers: { 'content-type': 'image/jpeg', etag: file } }),
);
vi.stubGlobal('fetch', load);

const read = (source = '') => resolveObjectURL(source)?.text();

beforeEach(async () => {
  await forgetUserPictures();
  load.mockClear();
  file = 'old';
});

test('a picture whose address is signed anew is fetched once', async () => {
  await openPicture(signed(1));
  await openPicture(signed(2));
  expect(openedPicture(signed(3))).toBe(openedPicture(signed(1)));
  expect(load).toHaveBeenCalledOnce();
});

test.each([
  ['takes the place of the former one', 'newer', true],
  ['was not taken by the server', 'old', false],
])('an uploaded picture %s', async (_, next, isAnother) => {
  const shown: string[] = [];
  await openPicture(car);
  const stop = followPicture(car, source => shown.push(source));
  file = next;
  expect(await renewPicture(car)).toBe(isAnother);
  expect(await read(shown.at(-1))).toBe(next);
  expect(openedPicture(car)).toBe(shown.at(-1));
  stop();
});

test('who comes back after an hour sees what another device has put in the place of a picture', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  const shown: string[] = [];
  const stop = followPicture(car, source => shown.push(source));
  await openPicture(car);
  file = 'newer';
  vi.advanceTimersByTime(50 * 60 * 1000);
  catchUpPictures();
  expect(load).toHaveBeenCalledTimes(1);
  await openPicture(car);
  vi.advanceTimersByTime(15 * 60 * 1000);
  catchUpPictures();
  await vi.waitFor(async () => expect(await read(shown.at(-1))).toBe('newer'));
  stop();
  vi.useRealTimers();
});

test('what comes after a sign-out is not kept', async () => {
  const opening = openPicture(car);
  await forgetUserPictures();
  await opening;
  expect(openedPicture(car)).toBeUndefined();
});
