import { type TextKey, text } from '#l10n/texts.ts';
import { optionIcons } from '#ui/assets/optionIcons.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';
import type { NotificationsBloc } from './NotificationsBloc.ts';

const options = ['MarkAllRead', 'DeleteAll'] as const satisfies TextKey[];

/** What can be done with all messages at once. */
export async function showActionsMenu(actions: NotificationsBloc): Promise<void> {
  const chosen = await showSelectionBottomSheet({
    title: text('selectOption'),
    options,
    labelOf: text,
    icons: optionIcons.notificationFilter,
  });
  if (chosen === 'MarkAllRead') actions.add({ type: 'NotificationsAllReadMarked' });
  if (chosen !== 'DeleteAll') return;
  const question = { title: text('deleteNotificationsTitle'), message: text('deleteNotificationsDescription') };
  if (await showConfirmationDialog(question)) actions.add({ type: 'NotificationsAllDeleted' });
}
