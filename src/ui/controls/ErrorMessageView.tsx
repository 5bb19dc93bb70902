import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './ErrorMessageView.module.css';

export function ErrorMessageView({ message }: { message: string }) {
  const { directionOf } = useTexts();
  return (
    <p className={css.error}>
      <Icon path="assets/images/error_red_cross.svg" className={css.icon} />
      <bdi dir={directionOf(message)}>{message}</bdi>
    </p>
  );
}
