/*
 * Both exported functions wrap a TitledDialog in a modal and wait for its promise. A button
 * reaches that promise through useCloseModal, which finds the modal by context, so the two
 * components work only as modal content. Equal plain props while one is on top share its answer.
 */
import { text } from '#l10n/texts.ts';
import { useCloseModal } from './ModalLayer.tsx';
import { type ModalOptions, showAdaptiveModal } from './modals.ts';
import { DialogActionButtons, TitledDialog } from './TitledDialog.tsx';

interface Confirmation {
  message: string;
  title?: string;
  proceedText?: string;
  cancelText?: string;
}

type ConfirmationOptions = Confirmation & Pick<ModalOptions, 'isFinal'>;

const messageWidth = { dialogWidth: 380, sheetMaxWidth: '380px' };

/** Asks a question and answers whether the user wants to go on. */
export async function showConfirmationDialog({ isFinal, ...question }: ConfirmationOptions): Promise<boolean> {
  // isFinal goes to the modal, which marks its dialog element with it; the question's view never
  // gets it.
  const options = { ...messageWidth, isFinal };
  // Dismissing by Escape or the barrier resolves to undefined, which counts as a no.
  return (await showAdaptiveModal<boolean>(<ConfirmationDialog {...question} />, options)) ?? false;
}

/** Tells the user something that must not be missed. */
export async function showOkDialog(message: string, title?: string): Promise<void> {
  await showAdaptiveModal(<OkDialog message={message} title={title} />, messageWidth);
}

function ConfirmationDialog({ message, title, proceedText, cancelText }: Confirmation) {
  const close = useCloseModal();
  const actions = (
    <DialogActionButtons
      primaryText={proceedText}
      secondaryText={cancelText}
      onPrimary={() => close(true)}
      onSecondary={() => close(false)}
      showSecondary
    />
  );
  return <TitledDialog title={title} message={message} actions={actions} />;
}

function OkDialog(notice: { message: string; title?: string }) {
  const close = useCloseModal();
  return <TitledDialog {...notice} actions={<DialogActionButtons primaryText={text('ok')} onPrimary={close} />} />;
}
