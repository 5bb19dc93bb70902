import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import css from '#features/auth/forms.module.css';
import { PasswordRules } from '#features/auth/PasswordRules.tsx';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import type { PasswordResetTarget } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PasswordField } from '#ui/controls/fields/PasswordField.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { ChangePasswordBloc } from './ChangePasswordBloc.ts';

type Path = '/changePassword' | '/forgotPasswordSecond';

export default page<Path, { change: ChangePasswordBloc }>('/changePassword', {
  holders: () => ({ change: get(ChangePasswordBloc) }),
  start: (_, target) => {
    if (target) get(AnalyticsService).executeEvent('loginChangePasswordScreenViewed');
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
  const { fault, status } = useHolder(change);
  useHolderListener(change, ({ status, message }) => {
    if (message !== null) showToastMessage(message);
    if (status === RequestStatus.completedWithSuccess) tellOfSuccess(close);
  });
  const submit = () =>
    change.add(target ? { type: 'ResetPasswordSubmitted', target } : { type: 'ChangePasswordSubmitted' });
  const errorOf = (field: string) => (fault?.field === field ? fault.message : null);
  return (
    <BrandScaffold
      title={text('changePassword')}
      showBackButton
      isLoading={status === RequestStatus.requesting}
      scrollBody={
        <div className={css.form}>
          {!target && (
            <PasswordField
              label={text('currentPassword')}
              errorText={errorOf('currentPassword')}
              onChanged={typed => change.add({ type: 'CurrentPasswordChanged', typed })}
            />
          )}
          <PasswordField
            label={text('newPassword')}
            isNew
            errorText={errorOf('newPassword')}
            onChanged={typed => change.add({ type: 'NewPasswordChanged', typed })}
          />
          <PasswordField
            label={text('confirmPassword')}
            isNew
            inputAction="done"
            errorText={errorOf('confirmPassword')}
            onChanged={typed => change.add({ type: 'ConfirmPasswordChanged', typed })}
            onSubmitted={submit}
          />
          <PasswordRules />
        </div>
      }
      bottomPanel={<BottomActionPanel onPrimary={submit} />}
    />
  );
}

function tellOfSuccess(close: () => void): void {
  get(AnalyticsService).executeEvent('passwordUpdated');
  close();
  showToastMessage(text('changePasswordSuccessMessage'));
}
