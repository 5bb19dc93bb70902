import { Icon } from '#ui/assets/Icon.tsx';
import css from './ErrorMessageView.module.css';

export const ErrorMessageView = ({ message }: { message: string }) => (
  <p className={css.error}>
    <Icon path="assets/images/error_red_cross.svg" className={css.icon} />
    <bdi>{message}</bdi>
  </p>
);
