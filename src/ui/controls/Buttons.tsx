import { messageStrip } from '#ui/dialogs/toast.ts';
import { focusFirstFault } from '#ui/focus/focusFirstFault.ts';
import css from './Buttons.module.css';
import { type ButtonProps, StyledButton } from './StyledButton.tsx';

/** For what belongs to a part of a screen, such as an open calendar, and submits nothing else. */
export const FilledButton = (props: ButtonProps) => <StyledButton {...props} className={css.primary} />;

/** The filled button of a screen's main action. It leads to what is wrong on the screen. */
export function PrimaryButton({ onPressed, ...props }: ButtonProps) {
  const press = () => {
    // What came of the last try no longer counts.
    messageStrip.hide();
    onPressed?.();
    focusFirstFault();
  };
  return <FilledButton {...props} onPressed={press} />;
}

/** The outlined button beside it. */
export const SecondaryButton = (props: ButtonProps) => <StyledButton {...props} className={css.secondary} />;
