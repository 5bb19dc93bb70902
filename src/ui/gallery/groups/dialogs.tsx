/*
 * Draws buttons that open dialogs, sheets and toasts when tapped; none is open at first. Where a
 * dialog gives an answer, a helper below waits for it and shows it in a toast or a notice, so that
 * it can be seen what came back. The handlers drop the promises with void, since the buttons
 * themselves have nothing to wait for.
 */
import { useState } from 'react';
import { PrimaryButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { showOptionSelectionSheet } from '#ui/controls/fields/OptionSelectionSheet.tsx';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { showConfirmationDialog, showOkDialog } from '#ui/dialogs/AppDialogs.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { showOpenSettingsDialog, showPermissionSettingsDialog } from '#ui/dialogs/permissionRequests.ts';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';
import { DialogActionButtons, TitledDialog } from '#ui/dialogs/TitledDialog.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { longText, vehiclePictures } from '#ui/gallery/samples.ts';

/**
 * Every third option, beginning with the first, has a description: index 3 gives 3 % 3 = 0 and
 * gets the long text, index 4 gives 1 and gets null. The pictures go round in fours, so Option 5,
 * with index 4, has the first one again.
 */
const options = Array.from({ length: 12 }, (_, index) => ({
  id: index,
  title: `Option ${index + 1}`,
  description: index % 3 ? null : longText,
  imageUrl: vehiclePictures[index % 4],
}));

export const dialogs = {
  showToastMessage: (
    <>
      <PrimaryButton label="Message" onPressed={() => showToastMessage('Your profile has been updated')} />
      <PrimaryButton label="Long message" onPressed={() => showToastMessage(longText)} />
    </>
  ),
  showOkDialog: <PrimaryButton label="Notice" onPressed={() => void showOkDialog(longText)} />,
  showConfirmationDialog: (
    <>
      <PrimaryButton label="Question" onPressed={() => void tell(ask())} />
      <PrimaryButton label="The same twice" onPressed={() => void tell(ask(), ask())} />
      <PrimaryButton label="Final question" onPressed={() => void tell(ask({ isFinal: true }))} />
    </>
  ),
  'showAdaptiveModal with a form': (
    <PrimaryButton label="Form" onPressed={() => void showAdaptiveModal(<NameForm />)} />
  ),
  'showAdaptiveModal, dismissible off': (
    <PrimaryButton
      label="Firm question"
      onPressed={() => void showAdaptiveModal(<NameForm />, { dismissible: false, barrierOpacity: 0.5 })}
    />
  ),
  showOptionSelectionSheet: (
    <PrimaryButton
      label="Options"
      onPressed={() =>
        showOptionSelectionSheet({
          options,
          showImages: true,
          requiredMessage: 'Please select an option',
          // There may be no option, hence the question mark; the toast is called all the same.
          onSelected: option => showToastMessage(option?.title ?? ''),
        })
      }
    />
  ),
  showSelectionBottomSheet: <PrimaryButton label="Choice" onPressed={() => void choose()} />,
  'showOpenSettingsDialog, showPermissionSettingsDialog': (
    <>
      <PrimaryButton
        label="Location"
        onPressed={() => void showOpenSettingsDialog({ title: 'Enable Location Service' })}
      />
      <PrimaryButton label="Camera" onPressed={() => void showPermissionSettingsDialog('camera')} />
    </>
  ),
};

/**
 * The extra options are spread last and so win over the fixed ones. Called without any, it spreads
 * undefined, which adds nothing.
 */
const ask = (options?: { isFinal: boolean }) =>
  showConfirmationDialog({ title: 'Log out', message: 'Do you want to log out?', ...options });

/**
 * Takes promises, not questions, so in `tell(ask(), ask())` both dialogs have been asked for
 * before either is answered. Promise.all keeps the order of the arguments, whichever is answered
 * first: true and false become 'Yes, No'. The toast waits for the last answer.
 */
async function tell(...answers: Promise<boolean>[]): Promise<void> {
  showToastMessage((await Promise.all(answers)).map(isYes => (isYes ? 'Yes' : 'No')).join(', '));
}

async function choose(): Promise<void> {
  // The options are plain strings, so String gives each back as its own label. What is chosen
  // comes back as one of them.
  const source = await showSelectionBottomSheet({
    title: 'Choose image from',
    options: ['Gallery', 'Camera'],
    labelOf: String,
    // Doesn't look at the option, so both rows have the same icon.
    iconOf: () => 'assets/images/icons/more_options/ic_gallery_new.svg',
  });
  // Without a choice there is nothing to show, and it ends here.
  if (source) await showOkDialog(source);
}

/** Is saving for ever once it has begun. */
function NameForm() {
  // Closes the modal this form is shown in, so the form belongs inside one, as showAdaptiveModal
  // does it above.
  const close = useCloseModal();
  // Goes from false to true and never back: the main button sets it, and nothing here resets it. A
  // new form starts with false again.
  const [isSaving, setSaving] = useState(false);
  // Both buttons open something while the form is still there, a notice and a toast, which shows
  // how these lie above an open dialog.
  const content = (
    <>
      <AppTextField label="Name" inputAction="done" />
      <SecondaryButton label="Why?" onPressed={() => void showOkDialog(longText)} />
      <SecondaryButton label="Strip" onPressed={() => showToastMessage('Saved')} />
    </>
  );
  // The overlay is a sibling of the dialog, not part of its content, and comes after it. The
  // fields stay mounted beneath it and keep what was typed.
  return (
    <>
      <TitledDialog
        title="Your name"
        content={content}
        actions={<DialogActionButtons onPrimary={() => setSaving(true)} onSecondary={close} showSecondary />}
      />
      {isSaving && <LoadingOverlay />}
    </>
  );
}
