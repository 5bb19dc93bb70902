/*
 * Copies a value and reports the outcome in a toast; a refused write is handled here and doesn't
 * reject.
 */
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

export const copyText = (value: string): Promise<void> =>
  navigator.clipboard.writeText(value).then(
    () => showToastMessage(text('copiedToClipboardMessage')),
    () => showToastMessage(text('somethingWentWrong')),
  );
