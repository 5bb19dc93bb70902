/*
 * Tests the change of an email address against a fake repository whose answers the test releases
 * by hand. That makes the order of answers part of each test, so late ones can be played through.
 * `open` gives a fresh bloc, records the addresses to which a code was to go, and offers helpers
 * to type, submit and answer.
 */
import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';
import { ChangeEmailBloc, type ChangeEmailState } from './ChangeEmailBloc.ts';

/** The backend's answers are given by hand, in any order. */
function open() {
  const answers = new Map<string, (isTaken: boolean) => void>();
  const checkEmailForSignUp = (email: string) =>
    new Promise(resolve => {
      // The kind and the code are what `isEmailTaken` looks for.
      const taken = failure({ kind: 'server', message: `${email} is taken`, code: 'taken' });
      answers.set(email, isTaken => resolve(isTaken ? taken : success(undefined)));
    });
  const change = new ChangeEmailBloc({ checkEmailForSignUp } as unknown as AuthRepository);
  const receivers: ChangeEmailState['codeReceiver'][] = [];
  // Records each emission with an address, not just the last, so a repeated request shows up as a
  // second entry.
  change.subscribe(({ codeReceiver }) => codeReceiver && receivers.push(codeReceiver));
  const type = (newEmail: string, confirmEmail = newEmail) => {
    change.add({ type: 'NewEmailChanged', typed: newEmail });
    change.add({ type: 'ConfirmEmailChanged', typed: confirmEmail });
    // The confirmation is added last, so its arrival in the state is what to wait for.
    return vi.waitUntil(() => change.state.confirmEmail === confirmEmail);
  };
  const submit = async () => {
    change.add({ type: 'ChangeEmailSubmitted' });
    // Some tests expect that nothing is sent, which can't be waited for, so this merely yields one
    // turn of the microtask queue.
    await Promise.resolve();
  };
  return {
    change,
    receivers,
    type,
    submit,
    // Does nothing for an address that was not asked about, such as one with a faulty format.
    answer: (email: string, isTaken: boolean) => answers.get(email)?.(isTaken),
  };
}

test('the code goes to the address at the tap, whatever answers come late', async () => {
  const { change, receivers, type, submit, answer } = open();
  await type('me@example.co');
  await type('me@example.com');
  answer('me@example.com', false);
  // The refusal of the shorter address arrives when the longer one is already in the field, so
  // `taken` has to stay null.
  answer('me@example.co', true);
  await submit();
  // He has closed the sheet and wants it again.
  await submit();
  expect(receivers).toEqual(['me@example.com', 'me@example.com']);
  expect(change.state).toMatchObject({ newEmail: 'me@example.com', taken: null });
});

test('an address that is taken gets no code until it is changed', async () => {
  const { change, receivers, type, submit, answer } = open();
  await type('me@example.com');
  answer('me@example.com', true);
  await vi.waitUntil(() => change.state.taken);
  await submit();
  expect(receivers).toEqual([]);
  await type('you@example.com');
  // The check of the second address is still unanswered here: only a known refusal holds the code
  // back.
  await submit();
  expect(receivers).toEqual(['you@example.com']);
});

// In the first row both fields are empty, yet only `newEmail` is reported, as it is checked first.
test.each([
  ['', '', 'newEmail', 'Please enter your email'],
  ['me@', 'me@', 'newEmail', 'Please enter your new email.'],
  ['me@example.com', '', 'confirmEmail', 'Please enter confirm new email address.'],
  ['me@example.com', 'me@example.co', 'confirmEmail', "Email doesn't match the confirmed email"],
])('"%s", confirmed as "%s", gets no code', async (newEmail, confirmEmail, field, message) => {
  const { change, receivers, type, submit } = open();
  await type(newEmail, confirmEmail);
  await submit();
  expect(receivers).toEqual([]);
  expect(change.state.fault).toEqual({ field, message });
});
