/*
 * Shows an icon beside the translated hint on new passwords; it takes no props and keeps no state,
 * so it fits below any form.
 */
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './forms.module.css';

/** Below the fields of a new password. */
export function PasswordRules() {
  const { text } = useTexts();
  return (
    <div className={css.rules}>
      <Icon path="assets/images/menu_about.svg" size={20} />
      <BidiText as="p">{text('passwordInfoNew')}</BidiText>
    </div>
  );
}
