/*
 * Goes through the ways in which confirming a phone number can end, with the sending of the code
 * and the sheet for typing it replaced by mocks. Each row sets the waiting time, whether a code is
 * typed and whether the user leaves, and expects the proof and the number of sheets shown.
 */
import { expect, test, vi } from 'vitest';
import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { success } from '#core/Result.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { confirmAddressPhone } from './confirmAddressPhone.ts';

vi.mock('#blocks/oneTimeCode/showOtpSheet.tsx');
const sendOtp = vi.fn();
registerSingle(OtpRepository, () => ({ sendOtp }) as never);
registerSingle(NavigationService, () => new NavigationService());
const phone = { phone_code: '971', phone_number: '501230001' };

test.each([
  ['was typed', { remaining_time: 60, isTyped: true }, 'typed', 1],
  ['was not typed', { remaining_time: 60, isTyped: false }, null, 1],
  ['is not needed any more', { remaining_time: 0 }, 'known', 0],
  ['comes after the user has left', { remaining_time: 60, isTyped: true, hasLeft: true }, null, 0],
])('a phone number whose code %s', async (_, { remaining_time, isTyped, hasLeft }: Course, proof, sheets) => {
  const navigation = get(NavigationService);
  navigation.goToRoute('/home');
  // Leaves while the code is being sent, so the answer finds the user on another page and no sheet
  // may open.
  sendOtp.mockImplementation(async () => {
    if (hasLeft) navigation.goToRoute('/settings');
    return success({ remaining_time });
  });
  vi.mocked(showOtpSheet).mockReset();
  // Undefined stands for a sheet that was closed without a code.
  vi.mocked(showOtpSheet).mockResolvedValue(isTyped ? ({ answer: [] } as never) : undefined);
  const waits: boolean[] = [];
  expect(await confirmAddressPhone(phone, isSending => waits.push(isSending))).toBe(proof);
  // The sending state must go on and off once in each case, even when the user has left.
  expect([waits, vi.mocked(showOtpSheet).mock.calls.length]).toEqual([[true, false], sheets]);
});

interface Course {
  remaining_time: number;
  isTyped?: boolean;
  hasLeft?: boolean;
}
