import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import type { UserAddress } from '#data/models/address.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Has the user prove that he is reached under the number of an address. Answers the address once he has. */
export async function confirmAddressPhone(
  address: UserAddress,
  setSending: (isSending: boolean) => void,
): Promise<UserAddress | null> {
  const request = { phone_code: address.phone_code ?? '', phone_number: address.phone_number ?? '' };
  const isStillHere = get(NavigationService).watchPlace();
  setSending(true);
  const sent = await get(OtpRepository).sendOtp('addressPhone', request);
  setSending(false);
  if (!sent.ok) showToastMessage(sent.failure.message);
  if (!sent.ok || !isStillHere()) return null;
  const { remaining_time: remainingTime } = sent.value;
  const message = text('otpMessagePhone');
  // Without one, the number has been confirmed elsewhere.
  const isConfirmed =
    !remainingTime || (await showOtpSheet({ purpose: 'addressPhone', request, remainingTime, message }));
  return isConfirmed ? { ...address, verified: true } : null;
}
