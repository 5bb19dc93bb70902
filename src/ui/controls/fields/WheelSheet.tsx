/*
 * Lays out the cancel and done buttons, a divider, the title and then the wheels. It knows nothing
 * of what the wheels have chosen: both buttons merely call back, so the owner has to hold the
 * choice and act on it.
 */
import type { ReactNode } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { useModalTitleId } from '#ui/dialogs/ModalLayer.tsx';
import css from './WheelSheet.module.css';

interface WheelSheetProps {
  title: string;
  /** Wheels side by side. */
  children: ReactNode;
  onCancel: () => void;
  onDone: () => void;
}

/** The sheet in which something is chosen by wheels. */
export function WheelSheet({ title, children, onCancel, onDone }: WheelSheetProps) {
  const { text, upper } = useTexts();
  // The id comes from the modal layer and not from useId, so that the layer can refer to this
  // heading.
  const titleId = useModalTitleId();
  return (
    <div className="column16">
      <div className={css.actions}>
        <PlainButton onTap={onCancel}>{upper(text('cancel'))}</PlainButton>
        <PlainButton onTap={onDone}>{upper(text('btnDone'))}</PlainButton>
      </div>
      <DividerLine />
      <h2 id={titleId} className={css.title}>
        {title}
      </h2>
      <div className={css.wheels}>{children}</div>
    </div>
  );
}
