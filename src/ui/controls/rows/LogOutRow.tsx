import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './LogOutRow.module.css';

/** The last entry of the app's menu. */
export function LogOutRow({ onLogOut }: { onLogOut: () => void }) {
  const { text } = useTexts();
  return (
    <button type="button" className={css.row} onClick={onLogOut}>
      <Icon path="assets/images/menu_log_out.svg" color="var(--brand-dark)" />
      {text('logOut')}
    </button>
  );
}
