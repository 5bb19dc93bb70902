/*
 * Shows the login form and turns the bloc's one-shot results into toasts, the code sheet and the
 * next screen. The form adds events; LoginPage listens and hands each state to respond(). A sent
 * code opens the sheet, and a verified one goes back into the bloc as LoginVerified, whose
 * completion leads on to the next screen. The typed text stays in the inputs, while the bloc keeps
 * only the results of the checks.
 */
import { useRef } from 'react';
import { showOtpSheet } from '#blocks/oneTimeCode/showOtpSheet.tsx';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { AuthType, RequestStatus } from '#data/models/enumerations.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { openNextScreen } from '#frame/user/enterApp.ts';
import type { SignUpFormData } from '#frame/user/signInData.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { EmailAddressField } from '#ui/controls/fields/EmailAddressField.tsx';
import { PasswordField } from '#ui/controls/fields/PasswordField.tsx';
import { SocialSignInSection } from '#ui/controls/forms/SocialSignInSection.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoginBloc, type LoginState } from './LoginBloc.ts';
import css from './LoginPage.module.css';

export default page('/login', {
  holders: () => ({
    login: new LoginBloc({
      auth: get(AuthRepository),
      legal: get(LegalContentRepository),
      homeSections: get(HomeSectionsCubit),
      analytics: get(AnalyticsService),
    }),
  }),
  start: () => get(AnalyticsService).executeEvent('loginScreen'),
  view: LoginPage,
});

function LoginPage({ login }: { login: LoginBloc }) {
  const { text } = useTexts();
  const { status } = useHolder(login);
  // respond() may wait for the code sheet, so its promise is let go and later states are still
  // handled meanwhile.
  useHolderListener(login, state => void respond(login, state));
  return (
    <BrandScaffold
      title={text('commonLogin')}
      showBackButton
      onBack={goBack}
      isLoading={status === RequestStatus.requesting}
      scrollBody={<LoginForm login={login} />}
    />
  );
}

/**
 * Reads the validation results by itself; the page around it follows just the status.
 */
function LoginForm({ login }: { login: LoginBloc }) {
  const { text } = useTexts();
  const { emailValidation, passwordValidation } = useHolder(login);
  // The inputs are uncontrolled: their text is read through these refs when it is needed, and
  // isn't held in React state.
  const email = useRef<HTMLInputElement>(null);
  const password = useRef<HTMLInputElement>(null);

  const submit = () => {
    // Taken from the inputs at this moment, so submitting from the password field works before it
    // has lost the focus. The email is trimmed; the password is sent exactly as typed, since a
    // space may belong to it.
    const signInData: SignUpFormData = {
      authType: AuthType.email,
      socialId: '',
      email: email.current?.value.trim(),
      password: password.current?.value,
    };
    login.add({ type: 'LoginRequested', signInData, migrateAccount: false });
  };
  const retrieveEmail = () => {
    get(AnalyticsService).executeEvent('retrieveEmailViewed');
    // Called by the other page with the email found there. Writing to the input causes no loss of
    // focus, so the change event is added by hand; without it an old error would stay below the
    // new email.
    const onRetrieved = (retrieved: string) => {
      if (email.current) email.current.value = retrieved;
      login.add({ type: 'LoginEmailChanged', email: retrieved });
    };
    void get(NavigationService).pushRoute('/retrieveEmail', { onRetrieved });
  };
  const recoverPassword = () => {
    // Emptied before leaving, so that the forgotten password isn't there on the way back. The bloc
    // holds no copy of it.
    if (password.current) password.current.value = '';
    get(AnalyticsService).executeEvent('loginForgotPasswordScreenViewed');
    void get(NavigationService).pushRoute('/forgotPasswordFirst');
  };
  return (
    <div className="column16">
      <EmailAddressField
        ref={email}
        errorText={emailValidation && text(emailValidation)}
        onFocusLost={typed => login.add({ type: 'LoginEmailChanged', email: typed })}
      />
      <PasswordField
        ref={password}
        label={text('commonPassword')}
        inputAction="done"
        errorText={passwordValidation && text(passwordValidation)}
        onFocusLost={typed => login.add({ type: 'LoginPasswordChanged', password: typed })}
        onSubmitted={submit}
      />
      <div className={css.links}>
        <button type="button" onClick={retrieveEmail}>
          {text('retrieveEmail')}
        </button>
        <button type="button" onClick={recoverPassword}>
          {text('forgotPasswordButton')}
        </button>
      </div>
      <div className={css.ways}>
        <PrimaryButton label={text('commonLogin')} onPressed={submit} />
        <SocialSignInSection onProvider={provider => login.add({ type: 'ProviderSignInRequested', provider })} />
      </div>
    </div>
  );
}

function goBack(): void {
  get(AnalyticsService).executeEvent('loginPreLoginViewed');
  // After a session has expired there is no page below.
  get(NavigationService).popUntilRoute('/prelogin');
}

/**
 * Runs for each emission, and most of the one-shot values are null in a given one, so each is
 * tested by itself. It stands outside the components and can't use a hook, hence the imported
 * text().
 */
async function respond(login: LoginBloc, { message, otpSent, signInCompleted }: LoginState): Promise<void> {
  if (message !== null) showToastMessage(message);
  if (signInCompleted) openNextScreen(signInCompleted.terms, 'login');
  // From here on only a sent code matters.
  if (!otpSent) return;
  const { signInData, remainingTime } = otpSent;
  // Waits until the sheet is closed. remainingTime is the value that the login answered, handed on
  // as it came.
  const verified = await showOtpSheet({
    purpose: 'signIn',
    request: { signInData, migrateAccount: true },
    message: text('otpMessageEmailPhone'),
    remainingTime,
  });
  // When the sheet ends without a verified code, no event is added: the user stays on the form and
  // can log in again, as the status is no longer requesting. Otherwise the user comes from the
  // sheet's answer, and signInData from the request that sent the code.
  if (verified) login.add({ type: 'LoginVerified', user: verified.answer, signInData });
}
