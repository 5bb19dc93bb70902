/*
 * Collects the email address and a new password, or lets the user pick a provider instead. The
 * fields are bound to the registration, and a chosen provider is sent to it as an event, while
 * submitting is left to the caller.
 */
import { useEffect } from 'react';
import { NewPasswordFields } from '#features/auth/NewPasswordFields.tsx';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SocialSignInSection } from '#ui/controls/forms/SocialSignInSection.tsx';
import { EmailField } from './EmailField.tsx';
import type { RegistrationBloc } from './RegistrationBloc.ts';
import { useSignUpFields } from './useSignUpFields.ts';

interface RegisterAccountStepProps {
  registration: RegistrationBloc;
  /**
   * Passed on to the password fields; the step adds no event of its own for it.
   */
  onSubmitted: () => void;
}

/** Asks with what the user is going to sign in. */
export function RegisterAccountStep({ registration, onSubmitted }: RegisterAccountStepProps) {
  const { text } = useTexts();
  const fieldOf = useSignUpFields(registration);
  // Runs on mounting and not after each change of a field, so typing does not count as another
  // view.
  useEffect(() => get(AnalyticsService).executeEvent('registrationLoginScreenViewed'), []);
  return (
    <div className="column16">
      <NewPasswordFields
        label={text('commonPassword')}
        password={fieldOf('password')}
        confirmation={fieldOf('confirmPassword')}
        onSubmitted={onSubmitted}
      >
        <EmailField registration={registration} />
      </NewPasswordFields>
      <SocialSignInSection onProvider={provider => registration.add({ type: 'SocialSignUpEvent', provider })} />
    </div>
  );
}
