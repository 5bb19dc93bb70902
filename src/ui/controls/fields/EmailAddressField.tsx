/*
 * Presets AppTextField for an account's e-mail address. The label stands before the spread props,
 * so the owner can replace it, while keyboard, autofill and filters stand after them and win.
 */
import { allowedCharactersInputFilter, passwordCharacterPattern } from '#core/textFilters.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { AppTextField, type AppTextFieldProps } from './AppTextField.tsx';

interface EmailAddressFieldProps
  extends Omit<AppTextFieldProps, 'label' | 'keyboardType' | 'autoComplete' | 'inputFilters'> {
  label?: string;
}

/** The address of an account, which is also the user's name at signing in. */
export function EmailAddressField(field: EmailAddressFieldProps) {
  const { text } = useTexts();
  return (
    <AppTextField
      label={text('commonEmailAddress')}
      {...field}
      keyboardType="email"
      autoComplete="username"
      inputFilters={filters}
    />
  );
}

/**
 * Built once, outside the component, so that the array stays the same across renders.
 */
const filters = [allowedCharactersInputFilter(passwordCharacterPattern)];
