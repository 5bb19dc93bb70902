import { useHolder } from '#core/useHolder.ts';
import type { RegistrationBloc } from './RegistrationBloc.ts';
import type { SignUpForm } from './signUp.ts';

/** Ties the fields of a step to what has been typed so far, which outlives the step. */
export function useSignUpFields(registration: RegistrationBloc) {
  const { form, errors } = useHolder(registration);
  return (field: keyof SignUpForm) => ({
    initialText: form[field],
    errorText: errors[field],
    onChanged: (typed: string) => registration.add({ type: 'RegistrationFieldChangedEvent', field, typed }),
    onFocusLost: () => registration.add({ type: 'RegistrationFieldLeftEvent', field }),
  });
}
