import { joinQueryParameters } from '#core/joinQueryParameters.ts';
import { text } from '#l10n/texts.ts';
import { openOutside } from '#platform/links.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/**
 * Opens an address outside the app. When nothing on the device can, the user is told so, if there is a message.
 * Most come from the backend, so they may lead to the web, to mail, to the phone, to a chat and to Apple's store only.
 */
export async function openUrlOrShowMessage(address: string, message = ''): Promise<boolean> {
  const isOpened = /^(https?:\/\/|mailto:|tel:|whatsapp:|itms-apps:)/i.test(address) && (await openOutside(address));
  if (!isOpened) showToastMessage(message);
  return isOpened;
}

export const openExternalUrl = (address: string): Promise<boolean> =>
  openUrlOrShowMessage(address, text('locatorWebsiteUrlCouldNotOpenMessage'));

export const callPhoneNumber = (number: string): Promise<boolean> =>
  openUrlOrShowMessage(`tel:${number.replace(/[^\d+*#]/g, '')}`, text('commonDeviceDoesNotSupportCallsMessage'));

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
