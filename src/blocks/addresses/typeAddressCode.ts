import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { get } from '#frame/locator.ts';
import { text } from '#l10n/texts.ts';
import { AddressRepository } from './AddressRepository.ts';
import { unseenAddresses } from './unseenAddresses.ts';

interface SentCode {
  phone: { readonly phone_code: string; readonly phone_number: string; readonly country_id?: number };
  remainingTime: number;
  onVerifyLater?: () => void;
}

/** Has the user type the code that was sent to the phone of an address. Answers nothing when he gives up. */
export const typeAddressCode = ({ phone, ...sent }: SentCode) =>
  showOtpSheet({
    ...sent,
    purpose: 'addressPhone',
    request: phone,
    message: text('otpMessagePhone'),
    // One whose answer was lost is used up, but has confirmed the number.
    settle: send =>
      unseenAddresses(get(AddressRepository)).change(send, all =>
        all.some(({ phone_number, verified }) => verified && phone_number === phone.phone_number),
      ),
  });
