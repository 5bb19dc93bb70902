import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import type { UserAddress } from '#data/models/address.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { typeAddressCode } from './typeAddressCode.ts';

/** Has the user prove that he is reached under the number of an address. Answers the address once he has. */
export async function confirmAddressPhone(
  address: UserAddress,
  setSending: (isSending: boolean) => void,
): Promise<UserAddress | null> {
  const phone = { phone_code: address.phone_code ?? '', phone_number: address.phone_number ?? '' };
  const isStillHere = get(NavigationService).watchPlace();
  setSending(true);
  const sent = await get(OtpRepository).sendOtp('addressPhone', phone);
  setSending(false);
  if (!sent.ok) showToastMessage(sent.failure.message);
  if (!sent.ok || !isStillHere()) return null;
  const { remaining_time: remainingTime } = sent.value;
  // Without one, the number has been confirmed elsewhere.
  const isConfirmed = !remainingTime || (await typeAddressCode({ phone, remainingTime }));
  return isConfirmed ? { ...address, verified: true } : null;
}
