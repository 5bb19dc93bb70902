import { useState } from 'react';
import { allowedCharactersInputFilter, passwordCharacterPattern } from '#core/textFilters.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { AppTextField, type AppTextFieldProps } from './AppTextField.tsx';
import { FieldButton } from './FieldButton.tsx';

interface PasswordFieldProps extends Omit<AppTextFieldProps, 'obscureText' | 'suffix' | 'autoComplete'> {
  /** For a password that is being chosen, not asked for. */
  isNew?: boolean;
}

/** Hides the password until the eye is tapped. */
export function PasswordField({ isNew, ...field }: PasswordFieldProps) {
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
      autoComplete={isNew ? 'new-password' : 'current-password'}
      inputFilters={passwordFilters}
      maxLength={16}
      {...field}
      obscureText={isObscured}
      suffix={eye}
    />
  );
}

const passwordFilters = [allowedCharactersInputFilter(passwordCharacterPattern)];
