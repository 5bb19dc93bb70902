import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from './AppDialogs.tsx';

/** Answers whether the user leaves without what he has changed. */
export const confirmDiscardChanges = (title?: string): Promise<boolean> =>
  showConfirmationDialog({
    title,
    message: text('discardChangeConfirmationMessage'),
    proceedText: text('yes'),
    cancelText: text('no'),
  });
