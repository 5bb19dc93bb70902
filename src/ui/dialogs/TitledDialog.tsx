/*
 * Lays out title, body and buttons for whatever modal surrounds it. The modal's context supplies
 * both the close function and the id by which screen readers find its name. DialogActionButtons is
 * a separate piece that callers pass in as actions; it closes nothing itself, so its handlers
 * must.
 */
import type { ReactNode } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { useCloseModal, useModalTitleId } from './ModalLayer.tsx';
import css from './TitledDialog.module.css';

interface TitledDialogProps {
  title?: string;
  /**
   * Shown only while content is null or undefined: false, as SelectionBottomSheet passes,
   * suppresses it too.
   */
  message?: string;
  /** In place of the message. */
  content?: ReactNode;
  actions?: ReactNode;
}

/** The body of nearly every question and notice. */
export function TitledDialog({ title, message, content, actions }: TitledDialogProps) {
  const { isCompactLayout } = useLayout();
  const close = useCloseModal();
  // Goes to the heading, or to the message when there is no title, so that the modal's
  // aria-labelledby still finds a text.
  const titleId = useModalTitleId();
  return (
    <div className={css.dialog}>
      {title && (
        <header className={css.header}>
          <BidiText as="h2" id={titleId} className={css.title}>
            {title}
          </BidiText>
          {!isCompactLayout && <CloseIconButton onTap={close} />}
        </header>
      )}
      {content ??
        (message && (
          <BidiText as="p" id={title ? undefined : titleId} className={css.message}>
            {message}
          </BidiText>
        ))}
      {actions}
    </div>
  );
}

interface DialogActionButtonsProps {
  primaryText?: string;
  secondaryText?: string;
  onPrimary?: () => void;
  onSecondary?: () => void;
  /** Side by side in place of one above the other. */
  isHorizontal?: boolean;
  /**
   * Without it the second button is left out, even if its text and handler are given.
   */
  showSecondary?: boolean;
  primaryDisabled?: boolean;
  secondaryDisabled?: boolean;
}

export function DialogActionButtons(props: DialogActionButtonsProps) {
  const { text } = useTexts();
  const { primaryText = text('proceed'), secondaryText = text('cancel'), isHorizontal, showSecondary } = props;
  const primary = <PrimaryButton label={primaryText} onPressed={props.onPrimary} enabled={!props.primaryDisabled} />;
  const secondary = showSecondary && (
    <SecondaryButton label={secondaryText} onPressed={props.onSecondary} enabled={!props.secondaryDisabled} />
  );
  // The order flips: the primary button comes last in a row but first in a column.
  return isHorizontal ? (
    <div className={css.row}>
      {secondary}
      {primary}
    </div>
  ) : (
    <div className={css.column}>
      {primary}
      {secondary}
    </div>
  );
}
