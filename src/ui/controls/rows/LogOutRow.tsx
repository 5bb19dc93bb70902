/*
 * Draws an icon and a text in one button that passes the tap on to onLogOut; it neither asks for
 * confirmation nor ends the session itself.
 */
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './LogOutRow.module.css';

/** The last entry of the app's menu. */
export function LogOutRow({ onLogOut }: { onLogOut: () => void }) {
  const { text } = useTexts();
  return (
    <PlainButton className={css.row} onTap={onLogOut}>
      <Icon path="assets/images/menu_log_out.svg" color="var(--brand-dark)" mirrorInRtl />
      {text('logOut')}
    </PlainButton>
  );
}
