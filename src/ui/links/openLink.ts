import { joinQueryParameters } from '#core/joinQueryParameters.ts';
import { withScheme } from '#core/withScheme.ts';
import { text } from '#l10n/texts.ts';
import { openOutside } from '#platform/links.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { dialledNumber } from './dialledNumber.ts';

/**
 * Opens an address outside the app. When nothing on the device can, the user is told so, if there is a message.
 * Most come from the backend, so they may lead to the web, to mail, to the phone, to a chat and to Apple's store only.
 */
export async function openUrlOrShowMessage(written: string, message = ''): Promise<boolean> {
  const address = withScheme(written);
  // That of a contact whose number is "N/A" would open an empty dialler.
  if (/^tel:\P{N}*$/iu.test(address)) {
    showToastMessage(text('LocatorBranchContactNotAvailable'));
    return false;
  }
  const isOpened = /^(https?:\/\/|mailto:|tel:|whatsapp:|itms-apps:)/i.test(address) && (await openOutside(address));
  if (!isOpened) showToastMessage(message);
  return isOpened;
}

export const openExternalUrl = (address: string): Promise<boolean> =>
  openUrlOrShowMessage(address, text('locatorWebsiteUrlCouldNotOpenMessage'));

export const callPhoneNumber = (number: string): Promise<boolean> =>
  openUrlOrShowMessage(`tel:${dialledNumber(number)}`, text('commonDeviceDoesNotSupportCallsMessage'));

interface Mail {
  to: string;
  subject?: string;
  body?: string;
}

/** Opens the user's mail program with a letter that he can still change. */
export function launchEmailComposer({ to, subject, body }: Mail): Promise<boolean> {
  const address = `mailto:${encodeURIComponent(to).replaceAll('%40', '@')}`;
  return openUrlOrShowMessage(joinQueryParameters(address, { subject, body }), text('locatorSendEmailError'));
}
