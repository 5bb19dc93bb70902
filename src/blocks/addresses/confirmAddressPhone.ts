import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import type { UserAddress } from '#data/models/address.ts';
import { get } from '#frame/locator.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Has the user prove that he is reached under the number of an address. Answers the address once he has. */
export async function confirmAddressPhone(address: UserAddress): Promise<UserAddress | null> {
  const request = { phone_code: address.phone_code ?? '', phone_number: address.phone_number ?? '' };
  const sent = await get(OtpRepository).sendOtp('addressPhone', request);
  if (!sent.ok) {
    showToastMessage(sent.failure.message);
    return null;
  }
  const { remaining_time: remainingTime } = sent.value;
  const message = text('otpMessagePhone');
  // Without one, the number has been confirmed elsewhere.
  const isConfirmed =
    !remainingTime || (await showOtpSheet({ purpose: 'addressPhone', request, remainingTime, message }));
  return isConfirmed ? { ...address, verified: true } : null;
}
