import { text } from '#l10n/texts.ts';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { DialogActionButtons, TitledDialog } from '#ui/dialogs/TitledDialog.tsx';

/**
 * Reminds the user and answers whether he wants to hear of it again. Answers nothing when the page below was left
 * before he could decide.
 */
export const showReminderDialog = (message: string): Promise<boolean | undefined> =>
  showAdaptiveModal<boolean>(<ReminderDialog message={message} />, {
    dialogWidth: 380,
    sheetMaxWidth: '380px',
    dismissible: false,
  });

function ReminderDialog({ message }: { message: string }) {
  const close = useCloseModal();
  const actions = (
    <DialogActionButtons
      primaryText={text('ok')}
      secondaryText={text('dontRemindMe')}
      onPrimary={() => close(true)}
      onSecondary={() => close(false)}
      showSecondary
    />
  );
  return <TitledDialog message={message} actions={actions} />;
}
