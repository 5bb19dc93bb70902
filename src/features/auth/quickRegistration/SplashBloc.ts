import type { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { AuthType, RequestStatus } from '#data/models/enumerations.ts';
import type { UserProfile } from '#data/models/user.ts';
import { type AuthRepository, isEmailTaken } from '#features/auth/AuthRepository.ts';
import { type Fault, firstFault, remainingFault } from '#features/auth/firstFault.ts';
import { signInWithProvider } from '#features/auth/signInWithProvider.ts';
import { validateConfirmPassword, validateEmailFormat, validatePasswordComplexity } from '#features/auth/validators.ts';
import type { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import type { QuickRegistrationArgs } from '#frame/navigation/routeArgs.ts';
import { type ApiFailure, isRefusal, mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { InvitedSignIn, SignInAttempt, SignUpFormData } from '#frame/user/signInData.ts';
import { enterAsInvited } from './enterAsInvited.ts';

type SplashEvent =
  | ({ type: 'SetupQuickRegistrationEvent' } & QuickRegistrationArgs)
  | { type: 'QuickRegistrationFieldChangedEvent'; field: keyof InvitedForm; typed: string }
  /** The user has gone on from the address. */
  | { type: 'CheckQuickRegistrationEmailEvent' }
  | { type: 'SubmitQuickRegistrationEvent'; checkTerms: () => boolean }
  | { type: 'QuickRegistrationProviderEvent'; provider: AuthType; checkTerms: () => boolean }
  /** The code that was sent has let him in. */
  | { type: 'QuickRegistrationVerifiedEvent'; user: UserProfile };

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
  /** These four are for one emission only. */
  readonly message: string | null;
  readonly codeSent: CodeSent | null;
  readonly isRegistered: boolean;
  /** The account is his, but the answer that signs him in was lost. */
  readonly isSignInNeeded: boolean;
}

interface CodeSent {
  readonly purpose: 'quickRegistration' | 'signIn';
  readonly request: InvitedSignIn | SignInAttempt;
  readonly remainingTime: number;
}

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
  protected override readonly oneShot = { message: null, codeSent: null, isRegistered: false, isSignInNeeded: false };
  readonly #with: Collaborators;
  /** An answer that could have said that the account is his was lost. */
  #mayBeRegistered = false;

  constructor(collaborators: Collaborators) {
    super({
      invitation: { email: '', token: '' },
      form: { email: '', password: '', confirmPassword: '' },
      fault: null,
      status: RequestStatus.notRequested,
      message: null,
      codeSent: null,
      isRegistered: false,
      isSignInNeeded: false,
    });
    this.#with = collaborators;
  }

  /** Belongs to the answer to a code for another address. That was free when the code was sent. */
  async settle(answer: Promise<ApiResult<UserProfile>>, email: string): Promise<ApiResult<UserProfile>> {
    const result = await answer;
    const check = result.ok ? result : await this.#with.auth.checkEmailForSignUp(email);
    if (!check.ok && isEmailTaken(check.failure)) this.#leadToLogin();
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

    QuickRegistrationVerifiedEvent: ({ user }) => this.#enter(user),
  };

  /** The invitation proves that its own address is the user's; any other one needs a code. */
  async #register(signInData: SignUpFormData & { email: string }): Promise<void> {
    const { invitation } = this.state;
    const request = { linkEmail: invitation.email, sessionToken: invitation.token, signInData };
    this.emit(this.copy({ status: RequestStatus.requesting }));
    if (isInvited(invitation, signInData.email)) {
      const result = await this.#createPassword(request);
      if (result.ok) await this.#enter(result.value);
      // Only the answer may have been lost: then he can sign in with the password that he has chosen.
      else if (signInData.password)
        await this.#sendCode('signIn', { signInData, migrateAccount: false }, result.failure);
      else if (this.#mayBeRegistered && isRefusal(result.failure)) this.#leadToLogin();
      else this.#fail(result.failure);
      return;
    }
    await this.#sendCode('quickRegistration', request);
  }

  /** An invitation counts once. When only the answer was lost, asking again tells by a refusal that it was accepted. */
  async #createPassword(request: InvitedSignIn): Promise<ApiResult<UserProfile>> {
    const { auth } = this.#with;
    const result = await auth.createPassword(request);
    if (result.ok || !mayHaveBeenDone(result.failure)) return result;
    this.#mayBeRegistered = true;
    return auth.createPassword(request);
  }

  #leadToLogin(): void {
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, isSignInNeeded: true }));
  }

  /** When none can be sent, the user is told of what has failed before, if anything has. */
  async #sendCode(purpose: CodeSent['purpose'], request: CodeSent['request'], before?: ApiFailure): Promise<void> {
    const result = await this.#with.codes.sendOtp(purpose, request);
    if (!result.ok) {
      this.#fail(before ?? result.failure);
      return;
    }
    const codeSent = { purpose, request, remainingTime: result.value.remaining_time };
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, codeSent }));
  }

  async #enter(user: UserProfile): Promise<void> {
    await enterAsInvited(user);
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, isRegistered: true }));
  }

  #fail({ message }: ApiFailure): void {
    this.emit(this.copy({ status: RequestStatus.completedWithFailure, message }));
  }
}

/** Whether the form has the address to which the invitation was sent. */
export const isInvitedEmail = ({ form, invitation }: SplashState): boolean => isInvited(invitation, form.email);

const isInvited = (invitation: QuickRegistrationArgs, email: string) => email !== '' && email === invitation.email;

/** That an address is taken only the backend knows. It stands until another one is typed. */
const emailFaultOf = ({ fault }: SplashState) => (fault?.field === 'email' ? fault : null);

const checks = {
  email: ({ email }: InvitedForm) => validateEmailFormat(email),
  password: ({ password }: InvitedForm) => validatePasswordComplexity(password),
  confirmPassword: ({ password, confirmPassword }: InvitedForm) => validateConfirmPassword(password, confirmPassword),
};
