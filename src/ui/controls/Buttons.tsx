import { messageStrip } from '#ui/dialogs/toast.ts';
import { focusFirstFault } from '#ui/focus/focusFirstFault.ts';
import css from './Buttons.module.css';
import { type ButtonProps, StyledButton } from './StyledButton.tsx';

/** The filled button of a screen's main action. */
export function PrimaryButton({ onPressed, ...props }: ButtonProps) {
  const press = () => {
    // What came of the last try no longer counts.
    messageStrip.hide();
    onPressed?.();
    focusFirstFault();
  };
  return <StyledButton {...props} className={css.primary} onPressed={press} />;
}

/** The outlined button beside it. */
export const SecondaryButton = (props: ButtonProps) => <StyledButton {...props} className={css.secondary} />;
