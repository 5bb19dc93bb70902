/*
 * Runs `OtpBloc` against a mocked repository and a faked clock. The tests cover the countdown, a
 * code checked while another is on its way, and a first code that couldn't be sent. Events are
 * only queued by `add`, so the tests advance the timers, even by 0, before they look at the state.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { clockText } from './Countdown.ts';
import { OtpBloc } from './OtpBloc.ts';
import type { OtpRepository } from './OtpRepository.ts';

const email = 'owner@example.com';
const refused = failure({ kind: 'server', message: 'No, sorry.', code: null });
const auth = { sendOtp: vi.fn(), resendOtp: vi.fn(), verifyOtp: vi.fn() };
const open = (remainingTime?: number) =>
  new OtpBloc(auth as unknown as OtpRepository, { purpose: 'changeEmail', request: { email }, remainingTime });

beforeEach(() => {
  vi.useFakeTimers();
  vi.clearAllMocks();
});
afterEach(() => void vi.useRealTimers());

test('the wait for another code goes on while the device sleeps, and its clock may be set back', async () => {
  const { countdown } = open(3725);
  expect(clockText(countdown.state)).toBe('01:02:05');
  await vi.advanceTimersByTimeAsync(5000);
  expect(countdown.state).toBe(3720);
  // The day clock now lags by an hour, but the running one still gains 1 second, and the larger
  // difference counts: 3720 becomes 3719.
  vi.setSystemTime(Date.now() - 3_600_000);
  await vi.advanceTimersByTimeAsync(1000);
  expect(countdown.state).toBe(3719);
  // Plays a sleep: the day clock gains 3699 + 1 seconds and the running one only 1, so 3719 - 3700
  // leaves 19.
  vi.setSystemTime(Date.now() + 3_699_000);
  await vi.advanceTimersByTimeAsync(1000);
  expect(countdown.state).toBe(19);
  await vi.advanceTimersByTimeAsync(19_000);
  expect(countdown.state).toBe(0);
});

test.each([
  ['sent', success({ remaining_time: 60 })],
  ['refused', refused],
])('a code is checked while another one is asked for, and stays accepted once that is %s', async (_, answer) => {
  // A time of 0 still means that a code was sent, so no first request starts and the resend goes
  // to `resendOtp`.
  const otp = open(0);
  let answerResend: ((result: typeof answer) => void) | undefined;
  auth.resendOtp.mockImplementationOnce(() => new Promise(resolve => (answerResend = resolve)));
  auth.verifyOtp.mockResolvedValueOnce(refused).mockResolvedValueOnce(success('accepted'));
  otp.add({ type: 'OtpResendRequested' });
  await vi.advanceTimersByTimeAsync(0);
  expect(otp.state).toMatchObject({ isResending: true, status: 'notRequested' });
  for (const [status, verified] of [['completedWithFailure', null] as const, ['completedWithSuccess', {}] as const]) {
    otp.add({ type: 'OtpCodeSubmitted', code: '184899' });
    await vi.advanceTimersByTimeAsync(0);
    expect(otp.state).toMatchObject({ isResending: true, status, verified });
  }
  const { verified } = otp.state;
  // As the sheet does.
  otp.close();
  // The answer comes after closing. A closed countdown must not start again, or a timer would be
  // left over.
  answerResend?.(answer);
  await vi.advanceTimersByTimeAsync(0);
  expect(otp.state.verified).toBe(verified);
  expect(vi.getTimerCount()).toBe(0);
});

test('a code that could not be sent is not announced as sent, and the next try sends a first code', async () => {
  auth.sendOtp.mockResolvedValueOnce(refused).mockResolvedValueOnce(success({ remaining_time: 60 }));
  const otp = open();
  await vi.runOnlyPendingTimersAsync();
  expect(otp.state).toMatchObject({ isSent: false, sendError: 'No, sorry.' });
  expect(otp.countdown.state).toBe(0);

  // Nothing has been sent yet, so the bloc calls `sendOtp` again.
  otp.add({ type: 'OtpResendRequested' });
  await vi.advanceTimersByTimeAsync(0);
  expect(otp.state).toMatchObject({ isSent: true, sendError: null });
  expect(otp.countdown.state).toBe(60);
  expect(auth.resendOtp).not.toHaveBeenCalled();
});
