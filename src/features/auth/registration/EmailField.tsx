import { allowedCharactersInputFilter, passwordCharacterPattern } from '#core/textFilters.ts';
import { useHolder } from '#core/useHolder.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import type { RegistrationBloc } from './RegistrationBloc.ts';
import { isEmailVerified } from './signUp.ts';
import { useSignUpFields } from './useSignUpFields.ts';
import { verifyEmail } from './verifyByCode.ts';

interface EmailFieldProps {
  registration: RegistrationBloc;
  readOnly?: boolean;
}

/** An address that can be verified as soon as the backend has found it free. */
export function EmailField({ registration, readOnly }: EmailFieldProps) {
  const { text } = useTexts();
  const fieldOf = useSignUpFields(registration);
  const isVerified = useHolder(registration, isEmailVerified);
  const isFree = useHolder(registration, ({ form, checkedEmail }) => form.email === checkedEmail);
  return (
    <AppTextField
      {...fieldOf('email')}
      label={text('commonEmailAddress')}
      keyboardType="email"
      autoComplete="username"
      inputFilters={filters}
      readOnly={readOnly}
      suffix={
        (isVerified || isFree) && (
          <VerifiedBadge isVerified={isVerified} onVerify={() => void verifyEmail(registration)} />
        )
      }
    />
  );
}

const filters = [allowedCharactersInputFilter(passwordCharacterPattern)];
