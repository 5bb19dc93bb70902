import { text } from '#l10n/texts.ts';
import { isOffline } from '#platform/connection.ts';
import { showToastMessage } from './toast.ts';

/** For another try: without a connection it says so. Answers whether there is none. */
export async function tellIfOffline(): Promise<boolean> {
  const isAlone = await isOffline();
  if (isAlone) showToastMessage(text('connectionNotAvailable'));
  return isAlone;
}
