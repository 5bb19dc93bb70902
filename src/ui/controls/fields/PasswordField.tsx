/*
 * Wraps the app's text field for passwords: a state flag decides whether the text is obscured, and
 * the button at the end of the field flips it. The caller's props are spread after the defaults
 * for keyboard, filters and length, so they win over those, but not over the obscuring and the
 * button, which come last.
 */
import { useState } from 'react';
import { allowedCharactersInputFilter, passwordCharacterPattern } from '#core/textFilters.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { AppTextField, type AppTextFieldProps } from './AppTextField.tsx';
import { FieldButton } from './FieldButton.tsx';

type PasswordFieldProps = Omit<AppTextFieldProps, 'obscureText' | 'suffix' | 'autoComplete'>;

/** Hides the password until the eye is tapped. One with rules is being chosen, not asked for. */
export function PasswordField(field: PasswordFieldProps) {
  const { spoken } = useTexts();
  const [isObscured, setObscured] = useState(true);
  const eye = (
    <FieldButton
      icon={isObscured ? 'assets/images/ic_password_hide.svg' : 'assets/images/ic_password_visible.svg'}
      label={spoken('showPassword')}
      isPressed={!isObscured}
      onTap={() => setObscured(!isObscured)}
    />
  );
  return (
    <AppTextField
      keyboardType="code"
      autoComplete={field.passwordRules ? 'new-password' : 'current-password'}
      inputFilters={passwordFilters}
      maxLength={16}
      {...field}
      obscureText={isObscured}
      suffix={eye}
    />
  );
}

/**
 * Created once for the module, so each render passes on the same array.
 */
const passwordFilters = [allowedCharactersInputFilter(passwordCharacterPattern)];
