/*
 * Puts a red cross before the message, passing no colour because the drawing has its own.
 */
import { Icon } from '#ui/assets/Icon.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './ErrorMessageView.module.css';

export const ErrorMessageView = ({ message }: { message: string }) => (
  <p className={css.error}>
    <Icon path="assets/images/error_red_cross.svg" className={css.icon} />
    <BidiText>{message}</BidiText>
  </p>
);
