/*
 * Lets the user type a new address twice and opens the sheet for the code that proves it is his.
 * The fields send each change to the bloc and show its faults; the bloc answers a valid submit
 * with `codeReceiver`, which starts `proveByCode`. Only when that reports a change is the success
 * recorded, the page closed and a message shown.
 */
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import type { UserProfile } from '#data/models/user.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmailAddressField } from '#ui/controls/fields/EmailAddressField.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { ChangeEmailBloc } from './ChangeEmailBloc.ts';

export default page('/changeEmail', {
  holders: () => ({ change: new ChangeEmailBloc(get(AuthRepository)) }),
  start: () => get(AnalyticsService).executeEvent('manageProfileChangeEmailScreenViewed'),
  view: ChangeEmailPage,
});

/** Gives the user's account another address, once he has proved by a code that it is his. */
function ChangeEmailPage({ change }: { change: ChangeEmailBloc }) {
  const { text } = useTexts();
  const close = useClosePage();
  const { newEmail, confirmEmail, fault, taken } = useHolder(change);
  // `codeReceiver` lives for one emission, so it is caught by a listener instead of being read
  // while rendering. A second submit of the same address opens the sheet again.
  useHolderListener(change, ({ codeReceiver }) => codeReceiver && void proveByCode(codeReceiver, close));
  const submit = () => change.add({ type: 'ChangeEmailSubmitted' });
  // The state holds one fault at a time, so at most one field gets its message from here. At the
  // new address a refusal by the backend comes first.
  const errorOf = (field: 'newEmail' | 'confirmEmail') => (fault?.field === field ? fault.message : null);
  return (
    <BrandScaffold
      title={text('changeEmail')}
      showBackButton
      scrollBody={
        <div className="column16">
          <EmailAddressField
            label={text('newEmailAddress')}
            initialText={newEmail}
            errorText={taken?.email === newEmail ? taken.message : errorOf('newEmail')}
            onChanged={typed => change.add({ type: 'NewEmailChanged', typed })}
          />
          <EmailAddressField
            label={text('confirmNewEmailAddress')}
            inputAction="done"
            initialText={confirmEmail}
            errorText={errorOf('confirmEmail')}
            onChanged={typed => change.add({ type: 'ConfirmEmailChanged', typed })}
            onSubmitted={submit}
          />
        </div>
      }
      bottomPanel={<BottomActionPanel primaryText={text('requestAOneTimePassword')} onPrimary={submit} />}
    />
  );
}

/**
 * Runs outside rendering, so it uses the imported `text` and not the one from `useTexts`.
 */
async function proveByCode(email: string, close: () => void): Promise<void> {
  const user = get(UserDataCubit);
  const isHis = (profile: UserProfile) => profile.email.toLowerCase() === email.toLowerCase();
  // Has to be read before the sheet opens, as the profile may change while it is up.
  const wasHis = isHis(user.state.user);
  const isChanged = await showOtpSheet({
    purpose: 'changeEmail',
    request: { email },
    message: text('otpMessageEmail'),
    settle: send => user.confirm(send, now => !wasHis && isHis(now) && now, { takeOver: user.takeOverUser }),
  });
  // Without a change the page stays open with both addresses, so he can ask for a code again.
  if (!isChanged) return;
  get(AnalyticsService).executeEvent('changeEmailSuccess');
  close();
  showToastMessage(text('changeEmailSuccessMessage'));
}
