/*
 * Holds elements of the buttons in their states, under the names they are listed by. They are
 * built once, when the module loads, and have no state here; where one has a handler, it is
 * doNothing.
 */
import { PrimaryButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { SocialSignInSection } from '#ui/controls/forms/SocialSignInSection.tsx';
import { BackIconButton, CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { PillButton } from '#ui/controls/PillButton.tsx';
import { DialogActionButtons } from '#ui/dialogs/TitledDialog.tsx';
import { doNothing, longText } from '#ui/gallery/samples.ts';

/**
 * The keys are labels, not names to look a control up by: one may add a variant after a comma or
 * name two controls at once. Both DialogActionButtons are given no texts, so they show what that
 * control falls back on. Stacked is its default, and isHorizontal puts the buttons side by side.
 */
export const buttons = {
  PrimaryButton: (
    <>
      <PrimaryButton label="BOOK A SERVICE" onPressed={doNothing} />
      <PrimaryButton label="Disabled" enabled={false} />
      <PrimaryButton label="In a card" height={32} fitsContent />
      <PrimaryButton label={longText} />
    </>
  ),
  SecondaryButton: (
    <>
      <SecondaryButton label="Cancel" onPressed={doNothing} />
      <SecondaryButton label="Disabled" enabled={false} />
      <SecondaryButton label="Share" icon="assets/images/ic_share_external.svg" />
    </>
  ),
  'DialogActionButtons, stacked': <DialogActionButtons showSecondary />,
  'DialogActionButtons, side by side': <DialogActionButtons showSecondary isHorizontal primaryDisabled />,
  PillButton: (
    <div>
      <PillButton label="LEARN MORE" onPressed={doNothing} />
    </div>
  ),
  SocialSignInSection: <SocialSignInSection onProvider={doNothing} />,
  'BackIconButton, CloseIconButton': (
    <div style={{ display: 'flex', justifyContent: 'space-between' }}>
      <BackIconButton onTap={doNothing} />
      <CloseIconButton onTap={doNothing} />
    </div>
  ),
};
