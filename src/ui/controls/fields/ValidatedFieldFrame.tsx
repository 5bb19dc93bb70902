/*
 * Draws the box around a field's content and the error message below it. The data-error attribute
 * follows errorText at once, whereas the message waits in useAfterPress until nothing is pressed,
 * since its coming or going moves what lies below.
 */
import type { CSSProperties, ReactNode } from 'react';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { useAfterPress } from './useAfterPress.ts';
import css from './ValidatedFieldFrame.module.css';

export interface FieldFrameProps {
  errorText?: string | null;
  isDisabled?: boolean;
}

interface ValidatedFieldFrameProps extends FieldFrameProps {
  children: ReactNode;
  errorId?: string;
  /** In design units by height. */
  height?: number;
}

/** The box around a field, with what is wrong with its content below. */
export function ValidatedFieldFrame(props: ValidatedFieldFrameProps) {
  const { children, errorText, isDisabled, errorId, height = 70 } = props;
  // An empty text counts as no error: it becomes null here, and no message is drawn.
  const error = useAfterPress(errorText || null);
  // The default height gives calc(70 * var(--h)).
  const style = { '--height': `calc(${height} * var(--h))` } as CSSProperties;
  return (
    <div className={css.frame} style={style} data-error={Boolean(errorText)} data-disabled={isDisabled}>
      <RoundedBox clip className={css.box}>
        {children}
      </RoundedBox>
      {error !== null && (
        <div id={errorId} className={css.error}>
          <ErrorMessageView message={error} />
        </div>
      )}
    </div>
  );
}
