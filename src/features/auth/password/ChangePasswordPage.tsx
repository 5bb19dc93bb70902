/*
 * Shows one form for two ways to a new password. A target in the route's arguments means that a
 * code has already proved the account, so the current password is neither asked for nor sent;
 * without a target the signed-in user has to give it. Each keystroke goes to ChangePasswordBloc as
 * an event, and the texts, faults and status it holds come back through useHolder. Success is
 * noticed by a listener, which logs it and closes the page.
 */
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import css from '#features/auth/forms.module.css';
import { NewPasswordFields } from '#features/auth/NewPasswordFields.tsx';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import type { PasswordResetTarget } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PasswordField } from '#ui/controls/fields/PasswordField.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { ChangePasswordBloc } from './ChangePasswordBloc.ts';

/**
 * ForgotPasswordPage opens the second path with an email and a token; the first one comes without
 * them.
 */
type Path = '/changePassword' | '/forgotPasswordSecond';

export default page<Path, { change: ChangePasswordBloc }>('/changePassword', {
  holders: () => ({ change: new ChangePasswordBloc(get(AuthRepository)) }),
  start: (_, target) => {
    const event = target ? 'loginChangePasswordScreenViewed' : 'manageProfileChangePasswordScreenViewed';
    get(AnalyticsService).executeEvent(event);
  },
  view: ChangePasswordPage,
});

interface ChangePasswordPageProps {
  change: ChangePasswordBloc;
  /** Takes the place of the current password. */
  args: PasswordResetTarget | undefined;
}

function ChangePasswordPage({ change, args: target }: ChangePasswordPageProps) {
  const { text } = useTexts();
  const close = useClosePage();
  // The email fills a hidden, read-only username field, by which a password manager can tell whose
  // new password it is to save. The target goes first, as it names the account being reset.
  const email = useHolder(get(UserDataCubit), ({ user }) => target?.email ?? user.email);
  const { passwords, fault, status } = useHolder(change);
  useHolderListener(change, ({ status }) => {
    // Any other status, a failure included, leaves the page open with what was typed.
    if (status !== RequestStatus.completedWithSuccess) return;
    get(AnalyticsService).executeEvent('passwordUpdated');
    close();
  });
  const submit = () =>
    change.add(target ? { type: 'ResetPasswordSubmitted', target } : { type: 'ChangePasswordSubmitted' });
  // Ties one field to the bloc by its name: fieldOf('newPassword') shows passwords.newPassword,
  // takes the fault only if its field is 'newPassword', and reports typing as
  // 'NewPasswordChanged'.
  const fieldOf = (field: keyof typeof changed) => ({
    initialText: passwords[field],
    errorText: fault?.field === field ? fault.message : null,
    onChanged: (typed: string) => change.add({ type: changed[field], typed }),
  });
  return (
    <BrandScaffold
      title={text('changePassword')}
      showBackButton
      isLoading={status === RequestStatus.requesting}
      scrollBody={
        <NewPasswordFields
          label={text('newPassword')}
          password={fieldOf('newPassword')}
          confirmation={fieldOf('confirmPassword')}
          onSubmitted={submit}
        >
          <input className={css.account} autoComplete="username" value={email} readOnly tabIndex={-1} aria-hidden />
          {!target && <PasswordField {...fieldOf('currentPassword')} label={text('currentPassword')} />}
        </NewPasswordFields>
      }
      bottomPanel={<BottomActionPanel onPrimary={submit} />}
    />
  );
}

/**
 * The keys must be the names the bloc uses in passwords and in fault.field. The constant types let
 * the compiler check each value as an event of the bloc.
 */
const changed = {
  currentPassword: 'CurrentPasswordChanged',
  newPassword: 'NewPasswordChanged',
  confirmPassword: 'ConfirmPasswordChanged',
} as const;
