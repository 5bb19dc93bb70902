/*
 * Offers the two actions that concern the whole inbox and sends the chosen one to the bloc as an
 * event. Marking as read happens at once; deleting needs a second, confirming step.
 */
import { type TextKey, text } from '#l10n/texts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';
import type { NotificationsBloc } from './NotificationsBloc.ts';

/**
 * The keys are text keys and option names at once, so an option added to the sheet needs an icon
 * here to compile.
 */
const icons = {
  MarkAllRead: 'assets/images/icons/more_options/ic_mail_new.svg',
  DeleteAll: 'assets/images/icons/manage_profile/ic_delete.svg',
} as const satisfies Partial<Record<TextKey, AssetPath>>;

/** What can be done with all messages at once. */
export async function showActionsMenu(actions: NotificationsBloc): Promise<void> {
  const chosen = await showSelectionBottomSheet({
    title: text('selectOption'),
    options: ['MarkAllRead', 'DeleteAll'] as const,
    labelOf: text,
    iconOf: option => icons[option],
  });
  if (chosen === 'MarkAllRead') actions.add({ type: 'NotificationsAllReadMarked' });
  // Closing the sheet without a choice ends here too.
  if (chosen !== 'DeleteAll') return;
  const question = {
    title: text('deleteNotificationsTitle'),
    message: text('deleteNotificationsDescription'),
    isFinal: true,
  };
  if (await showConfirmationDialog(question)) actions.add({ type: 'NotificationsAllDeleted' });
}
