/*
 * Checks how opening, following, renewing and forgetting a picture work together, with fetch and
 * Image stubbed. The variable file is both the server's content and its etag, so a test changes
 * the server by assigning to it. Followers collect sources in shown, and read turns a source back
 * into text, or into undefined once it is revoked.
 */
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
/** On the same server, but no script may read it. */
const seat = 'https://files.example/seat.jpg';

/** What the server answers, if it can be reached. It marks each file by its content. */
let file: string | null = null;
const load = vi.fn(async (address: string, { headers }: RequestInit) => {
  if (file === null || address === seat) throw new TypeError('Failed to fetch');
  return new Headers(headers).get('if-none-match') === file
    ? new Response(null, { status: 304 })
    : new Response(file, { headers: { 'content-type': 'image/jpeg', etag: file }, status: file ? 200 : 404 });
});
vi.stubGlobal('fetch', load);

const read = async (source = '') => resolveObjectURL(source)?.text();

class Image {
  onload?: () => void;
  onerror?: () => void;
  set src(source: string) {
    // The content must begin with a word character: "old" fires onload, while "<html>" and an
    // empty file fire onerror.
    const draw = async () => source === seat || /^\w/.test((await read(source)) ?? '');
    void draw().then(isDrawn => (isDrawn ? this.onload?.() : this.onerror?.()));
  }
}
vi.stubGlobal('Image', Image);

// The cache keeps its state in the module, so a test would otherwise start with the pictures of
// the one before.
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
  ['takes the place of the former one, which leaves the memory', 'newer', true],
  ['was not taken by the server', 'old', false],
])('an uploaded picture %s', async (_, next, isAnother) => {
  const shown: string[] = [];
  await openPicture(car);
  const stop = followPicture(car, source => shown.push(source));
  file = next;
  // The answer comes from comparing sizes, so the words must differ in length: 3 bytes against 5
  // for "newer", 3 against 3 for "old".
  expect(await renewPicture(car)).toBe(isAnother);
  expect(await read(shown.at(-1))).toBe(next);
  expect(openedPicture(car)).toBe(shown.at(-1));
  expect(await read(shown[0])).toBe(isAnother ? undefined : 'old');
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
  // Joins the run that catchUpPictures has begun, so that it ends before the clock moves on. With
  // an etag a picture is due after an hour: 50 minutes are too few, 65 are enough.
  await openPicture(car);
  vi.advanceTimersByTime(15 * 60 * 1000);
  catchUpPictures();
  await vi.waitFor(async () => expect(await read(shown.at(-1))).toBe('newer'));
  stop();
  vi.useRealTimers();
});

test.each([
  ['there was no connection', null],
  ['the server had none', ''],
  ['a network wanted a sign-in first', '<html>'],
])('who comes back sees a picture that failed while %s', async (_, answer) => {
  const shown: string[] = [];
  const stop = followPicture(car, source => shown.push(source));
  file = answer;
  // The failure leaves null under the picture's name, and catchUpPictures passes over names
  // without an entry.
  expect(await openPicture(car)).toBe(false);
  file = 'old';
  catchUpPictures();
  await vi.waitFor(async () => expect(await read(shown[0])).toBe('old'));
  stop();
});

test('a picture that no script may read is shown from its own address, and asked for in vain once', async () => {
  const shown: string[] = [];
  const stop = followPicture(seat, source => shown.push(source));
  await openPicture(seat);
  load.mockClear();
  await openPicture(seat);
  expect(load).not.toHaveBeenCalled();
  expect(shown).toEqual([seat, seat]);
  // A refusal for one address must not stop scripts from fetching others on the same server.
  await openPicture(car);
  expect(await read(openedPicture(car))).toBe('old');
  stop();
});

test('what comes after a sign-out is not kept', async () => {
  // Not awaited, so that signOuts rises while the picture is on its way and its result is dropped.
  const opening = openPicture(car);
  await forgetUserPictures();
  await opening;
  expect(openedPicture(car)).toBeUndefined();
});
