/*
 * Checks how Mirror keeps a shown number true when answers are lost, refused or late. The backend
 * is a plain variable: sending a change raises it, asking reads it, and a log of both shows what
 * Mirror found it necessary to send. Each test starts with a fresh Mirror, since request numbers
 * and doubt carry over from one call to the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { failure, success } from '#core/Result.ts';
import type { ApiResult } from './guardedApiCall.ts';
import { Mirror } from './Mirror.ts';

const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const refused = failure({ kind: 'server', message: 'Sold out', code: 'sold_out', status: 422 } as const);
/**
 * Status 401 is no refusal to Mirror, so it returns this without asking.
 */
const signedOut = failure({ kind: 'server', message: 'Sign in', code: null, status: 401 } as const);

/** How many pieces there are at the backend, and how many the app shows. */
let held: number;
let shown: number;
let isReachable: boolean;
let sent: string[];
let mirror: Mirror<number>;
const show = (now: number) => {
  shown = now;
};

beforeEach(() => {
  [held, shown, isReachable, sent, answers] = [2, 2, true, [], []];
  const ask = async () => {
    sent.push('ask');
    return isReachable ? success(held) : lost;
  };
  mirror = new Mirror<number>({ known: () => shown, ask, show });
});

/** Adds a piece. Afterwards the backend has so many more, whatever it answers. */
function add(answer: ApiResult<unknown> | null = null, made = 1) {
  // The count grows before the answer is chosen, so a lost or refused answer can still leave a
  // piece behind.
  const send = async () => {
    sent.push('add');
    held += made;
    return answer ?? success(held);
  };
  return mirror.change(send, (now, before) => now > before, { takeOver: now => show(now as number) });
}

test('a change shows what is answered, and asks nothing', async () => {
  expect((await add()).ok).toBe(true);
  expect([shown, sent]).toEqual([3, ['add']]);
});

// A lost answer compares with the count before sending: 3 > 2 is done, 2 > 2 is not. After a
// refusal the new count is compared with itself, so 3 > 3 credits nobody else's piece.
test.each([
  ['was made, though its answer was lost', lost, 1, true],
  ['was not made', lost, 0, false],
  ['was refused, while another device has made one', refused, 1, false],
])('the app finds out that a change %s', async (_, answer, made, isDone) => {
  expect((await add(answer, made)).ok).toBe(isDone);
  expect([shown, sent]).toEqual([held, ['add', 'ask']]);
});

test('what is so by now counts as done, though it is refused since another device was faster', async () => {
  held = 0;
  expect(
    await mirror.change(
      async () => refused,
      now => now === 0,
    ),
  ).toEqual(success(true));
  expect(shown).toBe(0);
});

test('after a lost answer nothing is sent before the backend has told how things are', async () => {
  await add(lost, 0);
  isReachable = false;
  expect(await add()).toEqual(lost);
  expect(sent).toEqual(['add', 'ask', 'ask']);
  isReachable = true;
  // A slow backend has made the first one since.
  held = 3;
  // The doubt makes Mirror look first: 3 against the 2 still shown proves the earlier change, so
  // nothing is sent.
  expect([(await add()).ok, held]).toEqual([true, 3]);
  // Whoever wants one more gets it.
  expect([(await add()).ok, held]).toEqual([true, 4]);
});

test('nobody is asked once the session is over', async () => {
  expect(await add(signedOut, 0)).toEqual(signedOut);
  expect(sent).toEqual(['add']);
});

let answers: ((result: ApiResult<number>) => void)[];
const slow = () => new Promise<ApiResult<number>>(resolve => answers.push(resolve));

test('an answer counts only if no other change has ended since it was asked for', async () => {
  const change = mirror.change(slow, () => false, { takeOver: show });
  const question = mirror.load(slow);
  await add();
  // Emptying the list puts the resolver of the repeated question at index 0.
  for (const answer of answers.splice(0)) answer(success(2));
  await change;
  expect([shown, sent]).toEqual([3, ['add', 'ask']]);
  answers[0]?.(success(3));
  await question;
  expect(shown).toBe(3);
});

test('what was asked earlier is not shown over what was asked later', async () => {
  const [first, second] = [mirror.load(slow), mirror.load(slow)];
  answers[1]?.(success(4));
  answers[0]?.(success(3));
  expect([await first, await second, shown]).toEqual([success(3), success(4), 4]);

  // A change says nothing of what has come since: how things are is asked anew.
  const change = mirror.change(slow, () => false, { takeOver: show });
  // The load has number 4 and the waiting change 3, so the answer 5 is dropped and a second
  // question finds 6.
  held = 6;
  await mirror.load();
  answers[2]?.(success(5));
  await change;
  expect([shown, sent]).toEqual([6, ['ask', 'ask']]);
});
