import css from './Buttons.module.css';
import { type ButtonProps, StyledButton } from './StyledButton.tsx';

/** The filled button of a screen's main action. */
export const PrimaryButton = (props: ButtonProps) => <StyledButton {...props} className={css.primary} />;

/** The outlined button beside it. */
export const SecondaryButton = (props: ButtonProps) => <StyledButton {...props} className={css.secondary} />;
