/*
 * Binds the email field to the registration and puts a badge beside it once the address is
 * verified or found free. Tapping to verify starts verifyEmail, whose outcome comes back through
 * the registration's state.
 */
import { useHolder } from '#core/useHolder.ts';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { EmailAddressField } from '#ui/controls/fields/EmailAddressField.tsx';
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
  const fieldOf = useSignUpFields(registration);
  const isVerified = useHolder(registration, isEmailVerified);
  // Comparing the addresses instead of keeping a flag makes the result lapse as soon as a
  // different address is typed.
  const isFree = useHolder(registration, ({ form, checkedEmail }) => form.email === checkedEmail);
  return (
    <EmailAddressField
      {...fieldOf('email')}
      readOnly={readOnly}
      suffix={
        (isVerified || isFree) && (
          <VerifiedBadge isVerified={isVerified} onVerify={() => void verifyEmail(registration)} />
        )
      }
    />
  );
}
