import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { typeAddressCode } from './typeAddressCode.ts';

interface AddressPhone {
  readonly phone_code: string | null;
  readonly phone_number: string | null;
  /** Of the list in which the address stands, if that is one of a country. */
  readonly country_id?: number | null;
}

/**
 * Has the user prove that he is reached under the number of an address. Answers how: by a code that he has typed, or
 * because the backend knows it already. Answers null unless he has.
 */
export async function confirmAddressPhone(
  { phone_code, phone_number, country_id }: AddressPhone,
  setSending: (isSending: boolean) => void,
  onVerifyLater?: () => void,
): Promise<'typed' | 'known' | null> {
  const phone = { phone_code: phone_code ?? '', phone_number: phone_number ?? '', country_id: country_id ?? undefined };
  const isStillHere = get(NavigationService).watchPlace();
  setSending(true);
  const sent = await get(OtpRepository).sendOtp('addressPhone', phone);
  setSending(false);
  if (!sent.ok) showToastMessage(sent.failure.message);
  if (!sent.ok || !isStillHere()) return null;
  const { remaining_time: remainingTime } = sent.value;
  if (!remainingTime) return 'known';
  return (await typeAddressCode({ phone, remainingTime, onVerifyLater })) ? 'typed' : null;
}
