import type { ReactNode } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PasswordField } from '#ui/controls/fields/PasswordField.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './forms.module.css';
import { newPasswordRules } from './validators.ts';

interface NewPasswordFieldsProps {
  /** Tells whose password it is. */
  children: ReactNode;
  label: string;
  password: Field;
  confirmation: Field;
  onSubmitted: () => void;
}

interface Field {
  initialText: string;
  errorText: string | null | undefined;
  onChanged: (typed: string) => void;
  onFocusLost?: () => void;
}

/**
 * Has the user choose a password and type it twice. The form is never sent: it tells browsers for whom to save the
 * password, or they take the address on a page below.
 */
export function NewPasswordFields({ children, label, password, confirmation, onSubmitted }: NewPasswordFieldsProps) {
  const { text } = useTexts();
  return (
    <form className="column16" onSubmit={event => event.preventDefault()}>
      {children}
      <PasswordField {...password} label={label} passwordRules={newPasswordRules} />
      <PasswordField
        {...confirmation}
        label={text('confirmPassword')}
        passwordRules={newPasswordRules}
        inputAction="done"
        onSubmitted={onSubmitted}
      />
      <div className={css.rules}>
        <Icon path="assets/images/menu_about.svg" size={20} />
        <BidiText as="p">{text('passwordInfoNew')}</BidiText>
      </div>
    </form>
  );
}
