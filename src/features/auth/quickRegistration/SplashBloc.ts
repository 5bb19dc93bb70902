import type { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { AuthType, RequestStatus } from '#data/models/enumerations.ts';
import type { OtpRemainingTime } from '#data/models/signIn.ts';
import type { UserProfile } from '#data/models/user.ts';
import { type AuthRepository, isEmailTaken } from '#features/auth/AuthRepository.ts';
import { type Fault, firstFault, remainingFault } from '#features/auth/firstFault.ts';
import { signInWithProvider } from '#features/auth/signInWithProvider.ts';
import { validateConfirmPassword, validateEmailFormat, validatePasswordComplexity } from '#features/auth/validators.ts';
import type { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import type { QuickRegistrationArgs } from '#frame/navigation/routeArgs.ts';
import { type ApiFailure, isRefusal, mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { forgetUser } from '#frame/signOut.ts';
import { signInUser } from '#frame/user/enterApp.ts';
import type { InvitedSignIn, SignInAttempt, SignUpFormData } from '#frame/user/signInData.ts';

type SplashEvent =
  | ({ type: 'SetupQuickRegistrationEvent' } & QuickRegistrationArgs)
  | { type: 'QuickRegistrationFieldChangedEvent'; field: keyof InvitedForm; typed: string }
  /** The user has gone on from the address. */
  | { type: 'CheckQuickRegistrationEmailEvent' }
  | { type: 'SubmitQuickRegistrationEvent'; checkTerms: () => boolean }
  | { type: 'QuickRegistrationProviderEvent'; provider: AuthType; checkTerms: () => boolean }
  /** The code that was sent has let him in. */
  | { type: 'QuickRegistrationVerifiedEvent'; user: UserProfile; purpose: CodeSent['purpose'] };

interface InvitedForm {
  readonly email: string;
  readonly password: string;
  readonly confirmPassword: string;
}

export interface SplashState {
  readonly invitation: QuickRegistrationArgs;
  readonly form: InvitedForm;
  readonly fault: Fault<keyof InvitedForm> | null;
  readonly status: RequestStatus;
  /** These five are for one emission only. */
  readonly message: string | null;
  readonly codeSent: CodeSent | null;
  readonly isRegistered: boolean;
  /** To an account that was his already, maybe long before. */
  readonly isSignedIn: boolean;
  /** The account is his, but the answer that signs him in was lost. */
  readonly isSignInNeeded: boolean;
}

interface CodeSent {
  readonly purpose: 'quickRegistration' | 'signIn';
  readonly request: InvitedSignIn | SignInAttempt;
  readonly remainingTime: number;
}

const noNews = { message: null, codeSent: null, isRegistered: false, isSignedIn: false, isSignInNeeded: false };

interface Collaborators {
  auth: AuthRepository;
  codes: OtpRepository;
  forceUpdate: ForceUpdateStatus;
}

/**
 * The form behind an invitation: it hands an account that was prepared for somebody over to him. The link that invites him
 * may have started the app.
 */
export class SplashBloc extends Bloc<SplashEvent, SplashState> {
  protected override readonly oneShot = noNews;
  readonly #with: Collaborators;
  /** An answer that could have said that the account is his was lost. */
  #mayBeRegistered = false;

  constructor(collaborators: Collaborators) {
    super({
      invitation: { email: '', token: '' },
      form: { email: '', password: '', confirmPassword: '' },
      fault: null,
      status: RequestStatus.notRequested,
      ...noNews,
    });
    this.#with = collaborators;
  }

  /** Belongs to the answer to the code with which he registers. Whoever can sign in has done so. */
  async settle(answer: Promise<ApiResult<UserProfile>>, signInData: SignUpFormData): Promise<ApiResult<UserProfile>> {
    const result = await answer;
    if (!result.ok && mayHaveBeenDone(result.failure)) this.#mayBeRegistered = true;
    if (!result.ok && this.#mayBeRegistered && (await this.#sendSignInCode(signInData)).ok) {
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, isSignInNeeded: true }));
    }
    return result;
  }

  protected readonly on: Handlers<SplashEvent> = {
    SetupQuickRegistrationEvent: async ({ email, token }) => {
      const { forceUpdate } = this.#with;
      const form = { ...this.state.form, email };
      this.emit(this.copy({ invitation: { email, token }, form, status: RequestStatus.requesting }));
      const version = await forceUpdate.fetchForceUpdateInfo();
      if (!version.ok) this.#fail(version.failure);
      else if (forceUpdate.isUpdateRequired) forceUpdate.openForceUpdateScreen();
      else this.emit(this.copy({ status: RequestStatus.completedWithSuccess }));
    },

    QuickRegistrationFieldChangedEvent: ({ field, typed }) => {
      const form = { ...this.state.form, [field]: typed };
      const emailFault = field === 'email' ? null : emailFaultOf(this.state);
      this.emit(this.copy({ form, fault: emailFault ?? remainingFault(form, checks, this.state.fault) }));
    },

    CheckQuickRegistrationEmailEvent: async () => {
      const { email } = this.state.form;
      if (validateEmailFormat(email) || isInvitedEmail(this.state)) return;
      const result = await this.#with.auth.checkEmailForSignUp(email);
      // The answer is about an address that may have been changed meanwhile.
      if (result.ok || !isEmailTaken(result.failure) || email !== this.state.form.email) return;
      this.emit(this.copy({ fault: { field: 'email', message: result.failure.message } }));
    },

    SubmitQuickRegistrationEvent: async ({ checkTerms }) => {
      const { form, status } = this.state;
      if (status === RequestStatus.requesting) return;
      const fault = emailFaultOf(this.state) ?? firstFault(form, checks, ['email', 'password', 'confirmPassword']);
      this.emit(this.copy({ fault }));
      if (fault || !checkTerms()) return;
      const { email, password } = form;
      await this.#register({ authType: AuthType.email, socialId: '', email, password });
    },

    QuickRegistrationProviderEvent: async ({ provider, checkTerms }) => {
      if (this.state.status === RequestStatus.requesting || !checkTerms()) return;
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await signInWithProvider(provider);
      if (!result.ok) {
        this.#fail(result.failure);
      } else if (!result.value) {
        this.emit(this.copy({ status: RequestStatus.notRequested }));
      } else {
        const { email } = this.state.form;
        this.emit(this.copy({ form: { email, password: '', confirmPassword: '' }, fault: null }));
        // Some people have no address there.
        await this.#register({ ...result.value, email: result.value.email || email });
      }
    },

    QuickRegistrationVerifiedEvent: ({ user, purpose }) =>
      this.#enter(user, purpose === 'signIn' ? { isSignedIn: true } : { isRegistered: true }),
  };

  /** The backend decides whether he has to prove his address first. */
  async #register(signInData: SignUpFormData & { email: string }): Promise<void> {
    const { invitation } = this.state;
    const request = { linkEmail: invitation.email, sessionToken: invitation.token, signInData };
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#createPassword(request);
    if (!result.ok) await this.#signInInstead(signInData, result.failure);
    else if ('remaining_time' in result.value) this.#askForCode('quickRegistration', request, result.value);
    else await this.#enter(result.value, { isRegistered: true });
  }

  /** Asks again when the answer was lost: the request may have been, too. */
  async #createPassword(request: InvitedSignIn): Promise<ApiResult<UserProfile | OtpRemainingTime>> {
    const { auth } = this.#with;
    const result = await auth.createPassword(request);
    if (result.ok || !mayHaveBeenDone(result.failure)) return result;
    this.#mayBeRegistered = true;
    return auth.createPassword(request);
  }

  /** Who has registered before, though the answer was lost, can sign in. Anybody else is told why he can't register. */
  async #signInInstead(signInData: SignUpFormData & { email: string }, refusal: ApiFailure): Promise<void> {
    const mayHaveBefore = signInData.password !== undefined && isInvited(this.state.invitation, signInData.email);
    if (!mayHaveBefore && !this.#mayBeRegistered) {
      this.#fail(refusal);
      return;
    }
    const result = await this.#sendSignInCode(signInData);
    if (result.ok) this.#askForCode('signIn', signInOf(signInData), result.value);
    else this.#fail(isRefusal(result.failure) ? refusal : result.failure);
  }

  #sendSignInCode = (signInData: SignUpFormData) => this.#with.codes.sendOtp('signIn', signInOf(signInData));

  #askForCode(purpose: CodeSent['purpose'], request: CodeSent['request'], { remaining_time }: OtpRemainingTime): void {
    const codeSent = { purpose, request, remainingTime: remaining_time };
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, codeSent }));
  }

  async #enter(user: UserProfile, how: Partial<SplashState>): Promise<void> {
    // Somebody else may have been using the app until now.
    await forgetUser();
    await signInUser(user);
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, ...how }));
  }

  #fail({ message }: ApiFailure): void {
    this.emit(this.copy({ status: RequestStatus.completedWithFailure, message }));
  }
}

/** Whether the form has the address to which the invitation was sent. */
export const isInvitedEmail = ({ form, invitation }: SplashState): boolean => isInvited(invitation, form.email);

const isInvited = (invitation: QuickRegistrationArgs, email: string) => email !== '' && email === invitation.email;

/** Whoever comes from a provider has no password, and his address would also find the account that still waits for him. */
const signInOf = ({ authType, socialId, email, password }: SignUpFormData): SignInAttempt => ({
  signInData: password ? { authType, socialId, email, password } : { authType, socialId },
  migrateAccount: false,
});

/** That an address is taken only the backend knows. It stands until another one is typed. */
const emailFaultOf = ({ fault }: SplashState) => (fault?.field === 'email' ? fault : null);

const checks = {
  email: ({ email }: InvitedForm) => validateEmailFormat(email),
  password: ({ password }: InvitedForm) => validatePasswordComplexity(password),
  confirmPassword: ({ password, confirmPassword }: InvitedForm) => validateConfirmPassword(password, confirmPassword),
};
