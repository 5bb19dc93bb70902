import { text } from '#l10n/texts.ts';
import { openOutside } from '#platform/links.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Opens an address outside the app. When nothing on the device can, the user is told so, if there is a message. */
export async function openUrlOrShowMessage(address: string, message = ''): Promise<boolean> {
  const isOpened = await openOutside(address);
  if (!isOpened) showToastMessage(message);
  return isOpened;
}

export const callPhoneNumber = (number: string): Promise<boolean> =>
  openUrlOrShowMessage(`tel:${number.replace(/[^\d+*#]/g, '')}`, text('commonDeviceDoesNotSupportCallsMessage'));

/** Follows a link in a text from the backend, which may lead to the web, to mail and to the phone only. */
export function openLinkIfLaunchable(address: string): void {
  if (/^(https?:\/\/|mailto:|tel:)/i.test(address)) void openOutside(address);
}
