import { text } from '#l10n/texts.ts';
import { canShare, share } from '#platform/share.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { copyText } from './copyText.ts';

/** Hands a text to an app of the user's choice. Where there is no way to choose one, the text is copied. */
export async function shareText(content: string, subject: string): Promise<void> {
  if (!(await canShare())) return copyText(content);
  if (!(await share(content, subject))) showToastMessage(text('shareContentErrorMessage'));
}
