/*
 * Leads a login from the typed or provider data to a signed-in user. A provider sign-in yields
 * data that re-enters as LoginRequested, the same event that the form sends; its success emits
 * otpSent. The code is checked outside this bloc, and the result returns as LoginVerified, which
 * signs the user in and loads what the next screen needs. The status guards against a second
 * request while one is running.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { AuthType, LegalType, RequestStatus } from '#data/models/enumerations.ts';
import type { LegalContent } from '#data/models/legalContent.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';
import { signInWithProvider } from '#features/auth/signInWithProvider.ts';
import { validateEmailFormat, validateLoginPassword, validateRequiredParams } from '#features/auth/validators.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ValidationResult } from '#frame/forms/validators.ts';
import type { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import type { LegalContentRepository } from '#frame/legal/LegalContentRepository.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { signInUser } from '#frame/user/enterApp.ts';
import type { SignInAttempt, SignUpFormData } from '#frame/user/signInData.ts';
import { text } from '#l10n/texts.ts';

type LoginEvent =
  | { type: 'LoginEmailChanged'; email: string }
  | { type: 'LoginPasswordChanged'; password: string }
  | ({ type: 'LoginRequested' } & SignInAttempt)
  | { type: 'ProviderSignInRequested'; provider: AuthType }
  | { type: 'LoginVerified'; user: UserProfile; signInData: SignUpFormData };

export interface LoginState {
  readonly emailValidation: ValidationResult;
  readonly passwordValidation: ValidationResult;
  readonly status: RequestStatus;
  /** These three are for one emission only. */
  readonly message: string | null;
  /**
   * Carries the data of the request along, because LoginVerified needs it again and the state
   * keeps it nowhere else.
   */
  readonly otpSent: { readonly signInData: SignUpFormData; readonly remainingTime: number } | null;
  readonly signInCompleted: { readonly terms: LegalContent | null } | null;
}

interface Collaborators {
  auth: AuthRepository;
  legal: LegalContentRepository;
  homeSections: HomeSectionsCubit;
  analytics: AnalyticsService;
}

/** Signs a user in: has a code sent to him, and takes him into the app once he has proved that he got it. */
export class LoginBloc extends Bloc<LoginEvent, LoginState> {
  protected override readonly oneShot = { message: null, otpSent: null, signInCompleted: null };
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({
      emailValidation: null,
      passwordValidation: null,
      status: RequestStatus.notRequested,
      message: null,
      otpSent: null,
      signInCompleted: null,
    });
    this.#with = collaborators;
  }

  protected readonly on: Handlers<LoginEvent> = {
    LoginEmailChanged: ({ email }) => this.emit(this.copy({ emailValidation: validateEmailFormat(email) })),
    LoginPasswordChanged: ({ password }) =>
      this.emit(this.copy({ passwordValidation: validateLoginPassword(password) })),

    LoginRequested: async ({ signInData, migrateAccount }) => {
      // The status is tested first, since #isComplete emits validation results and would otherwise
      // do so during a running request.
      if (this.state.status === RequestStatus.requesting || !this.#isComplete(signInData)) return;
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#with.auth.login({ signInData, migrateAccount });
      if (!result.ok) {
        this.#fail(result.failure.message);
        return;
      }
      const otpSent = { signInData, remainingTime: result.value.remaining_time };
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, otpSent }));
    },

    ProviderSignInRequested: async ({ provider }) => {
      if (this.state.status === RequestStatus.requesting) return;
      this.emit(this.copy({ status: RequestStatus.requesting }));
      // There are three outcomes: a failure with its own message, a success without data, which is
      // told with a general text, and data to log in with.
      const result = await signInWithProvider(provider);
      if (!result.ok) this.#fail(result.failure.message);
      else if (!result.value) this.#fail(text('somethingWentWrong'));
      else {
        // The status has to leave requesting before the next event is added. LoginRequested
        // returns at once while a request is running, so the login would be dropped without a
        // word.
        this.emit(this.copy({ status: RequestStatus.completedWithSuccess }));
        this.add({ type: 'LoginRequested', signInData: result.value, migrateAccount: true });
      }
    },

    LoginVerified: async ({ user, signInData }) => {
      const { analytics, legal, homeSections } = this.#with;
      this.emit(this.copy({ status: RequestStatus.requesting }));
      analytics.executeEvent('loginSuccess', { method: signInData.authType });
      // Awaited before the loads, so that they run for the signed-in user: for user 7 of country
      // 3, the home sections are asked for with these two numbers.
      await signInUser(user);
      // Both loads run at the same time, and a failed result becomes null in #orTellWhy, so
      // neither holds up the other. Only the terms are taken from here; the home sections stay in
      // their own cubit.
      const [terms] = await Promise.all([
        this.#orTellWhy(legal.fetchLegalContent(LegalType.terms)),
        this.#orTellWhy(homeSections.load()),
      ]);
      // Reached even when both loads have failed. Their messages have gone out by then, each in an
      // emission of its own.
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, signInCompleted: { terms } }));
    },
  };

  /**
   * Tells whether the data may be sent, and emits what is wrong. Without an email login there is
   * no field to mark, so a missing socialId is told as a message.
   */
  #isComplete({ authType, socialId, email = '', password = '' }: SignUpFormData): boolean {
    if (authType !== AuthType.email) {
      const missing = validateRequiredParams(socialId);
      if (missing) this.emit(this.copy({ message: text(missing) }));
      return !missing;
    }
    const emailValidation = validateEmailFormat(email);
    // With a faulty email the password isn't checked and keeps its last result. A fresh form with
    // a faulty email and no password thus shows the email error alone.
    const passwordValidation = emailValidation ? this.state.passwordValidation : validateLoginPassword(password);
    // Emitted when both are valid as well, which clears errors shown earlier.
    this.emit(this.copy({ emailValidation, passwordValidation }));
    return !emailValidation && !passwordValidation;
  }

  #fail(message: string): void {
    this.emit(this.copy({ status: RequestStatus.completedWithFailure, message }));
  }

  /** What can't be loaded now doesn't keep the user out. */
  async #orTellWhy<Value>(loading: Promise<ApiResult<Value>>): Promise<Value | null> {
    const result = await loading;
    if (result.ok) return result.value;
    // The status is left as it is, so the page goes on showing that it is loading until the other
    // load is done too.
    this.emit(this.copy({ message: result.failure.message }));
    return null;
  }
}
