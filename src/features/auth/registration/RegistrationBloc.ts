import { Bloc, type Handlers } from '#core/Bloc.ts';
import { numberBesideCode } from '#core/textFilters.ts';
import type { CountryConfig } from '#data/models/country.ts';
import { type AuthType, RequestStatus } from '#data/models/enumerations.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import { type AuthRepository, isEmailTaken } from '#features/auth/AuthRepository.ts';
import { type Fault, firstFault } from '#features/auth/firstFault.ts';
import { signInWithProvider } from '#features/auth/signInWithProvider.ts';
import { mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { signInUser } from '#frame/user/enterApp.ts';
import type { SignUpFormData } from '#frame/user/signInData.ts';
import { text } from '#l10n/texts.ts';
import {
  checks,
  credentialsOf,
  editabilityOf,
  emptySignUp,
  isEmailVerified,
  isSocial,
  type PhoneNumber,
  phoneOf,
  type SignUp,
  type SignUpField,
  type SignUpForm,
  signUpRequestOf,
} from './signUp.ts';

type RegistrationEvent =
  | { type: 'RegistrationFieldChangedEvent'; field: keyof SignUpForm; typed: string }
  /** The user has gone on from a field. */
  | { type: 'RegistrationFieldLeftEvent'; field: keyof SignUpForm }
  | { type: 'CountrySelectedEvent'; country: CountryConfig }
  | { type: 'PhoneCountrySelectedEvent'; country: CountryConfig }
  | { type: 'ModelOfInterestSelectedEvent'; model: VehicleModelDetails }
  /** A code has proved that they are the user's own. */
  | { type: 'EmailVerifiedEvent'; email: string }
  | { type: 'PhoneVerifiedEvent'; phone: PhoneNumber }
  | { type: 'SocialSignUpEvent'; provider: AuthType }
  /** Gives up the identity that a provider has vouched for. */
  | { type: 'StartEmailSignUpEvent' }
  | { type: 'SubmitLoginDataEvent' }
  /** The terms come last: nobody is told of two things at a time. */
  | { type: 'SubmitSignUpEvent'; checkTerms: () => boolean };

/** How a request has ended. */
type RegistrationOutcome =
  /** Nothing but a code is missing, which proves that the address is the user's own. */
  | { readonly type: 'emailToVerify' }
  /** Then its field says so. */
  | { readonly type: 'emailTaken' }
  | { readonly type: 'loginDataAccepted' }
  | { readonly type: 'signedUp'; readonly user: UserProfile }
  /** The account was made, but the answer that signs its owner in was lost. */
  | { readonly type: 'signInNeeded' }
  | { readonly type: 'failed'; readonly message: string };

export interface RegistrationState extends SignUp {
  /** What is wrong with the fields, in words. */
  readonly errors: Readonly<Partial<Record<SignUpField, string | null>>>;
  readonly requestStatus: RequestStatus;
  /** For one emission only. */
  readonly outcome: RegistrationOutcome | null;
}

interface Collaborators {
  auth: AuthRepository;
}

/** Makes an account: first from login data that are the user's own, then from who he is. */
export class RegistrationBloc extends Bloc<RegistrationEvent, RegistrationState> {
  protected override readonly oneShot = { outcome: null };
  readonly #with: Collaborators;
  /** What the backend has answered about an address, or is going to. */
  readonly #emailChecks = new Map<string, Promise<ApiResult<undefined>>>();
  /** An answer that could have said that the account was made was lost. */
  #mayHaveAccount = false;

  constructor(collaborators: Collaborators) {
    super({ ...emptySignUp, errors: {}, requestStatus: RequestStatus.notRequested, outcome: null });
    this.#with = collaborators;
  }

  /**
   * Belongs to the answer to a code for the address. When it was lost, the backend tells by taking the login data, which
   * it does only with a verified address, unless a provider vouches for the user.
   */
  settleEmailCode = async (send: () => Promise<ApiResult<unknown>>): Promise<ApiResult<unknown>> => {
    const result = await send();
    if (result.ok || isSocial(this.state) || !mayHaveBeenDone(result.failure)) return result;
    const announced = await this.#announce();
    return announced.ok ? announced : result;
  };

  protected readonly on: Handlers<RegistrationEvent> = {
    RegistrationFieldChangedEvent: ({ field, typed }) => {
      const form = { ...this.state.form, [field]: typed };
      this.#change({ form }, field === 'password' ? ['password', 'confirmPassword'] : [field]);
    },

    RegistrationFieldLeftEvent: async ({ field }) => {
      const { form } = this.state;
      // Somebody who only passes by isn't told to fill it in.
      if (form[field] && this.#areRight(field) && field === 'email') await this.#checkEmail(form.email);
    },

    CountrySelectedEvent: ({ country }) => {
      const { form } = this.state;
      const { phone_code: former } = phoneOf(this.state);
      const { phone_code: next } = phoneOf({ ...this.state, residenceCountry: country });
      const phoneNumber = former === next ? form.phoneNumber : numberBesideCode(form.phoneNumber, next, former);
      this.#change({ residenceCountry: country, form: { ...form, phoneNumber } }, ['country', 'phoneNumber']);
    },
    PhoneCountrySelectedEvent: ({ country }) => {
      const { form } = this.state;
      const { phone_code: former } = phoneOf(this.state);
      const phoneNumber = numberBesideCode(form.phoneNumber, country.phone_codes[0] ?? '', former);
      this.#change({ phoneCountry: country, form: { ...form, phoneNumber } }, ['phoneNumber']);
    },

    ModelOfInterestSelectedEvent: ({ model }) => this.#change({ selectedModelOfInterest: model }),
    EmailVerifiedEvent: ({ email }) => this.#change({ verifiedEmail: email }, ['email']),
    PhoneVerifiedEvent: ({ phone }) => this.#change({ verifiedPhone: phone }),

    SocialSignUpEvent: async ({ provider }) => {
      if (!this.#begin()) return;
      const result = await signInWithProvider(provider);
      if (!result.ok) this.#fail(result.failure.message);
      else if (result.value) await this.#signUpAs(result.value);
      else this.emit(this.copy({ requestStatus: RequestStatus.notRequested }));
    },

    StartEmailSignUpEvent: () => {
      if (!isSocial(this.state)) return;
      const { identity, verifiedEmail } = emptySignUp;
      this.#change({ identity, verifiedEmail, form: { ...this.state.form, email: '' } });
    },

    SubmitLoginDataEvent: async () => {
      if (!this.#areRight('email', 'password', 'confirmPassword') || !this.#begin()) return;
      if (isEmailVerified(this.state)) {
        await this.#submitCredentials();
        return;
      }
      const check = await this.#checkEmail(this.state.form.email);
      if (check.ok) this.#succeed({ type: 'emailToVerify' });
      else if (isEmailTaken(check.failure)) this.#refuse({ type: 'emailTaken' });
      else this.#fail(check.failure.message);
    },

    SubmitSignUpEvent: async ({ checkTerms }) => {
      if (!this.#areRight('firstName', 'lastName', 'email', 'country', 'city', 'phoneNumber')) return;
      if (!isEmailVerified(this.state)) {
        // One that is taken can't be verified either.
        const message = this.state.errors.email ?? text('emailNotVerifiedMessage');
        this.#tellFault({ field: 'email', message });
        return;
      }
      if (!checkTerms() || !this.#begin()) return;
      const result = await this.#with.auth.signUp(signUpRequestOf(this.state));
      if (!result.ok) {
        if (mayHaveBeenDone(result.failure)) this.#mayHaveAccount = true;
        // His own address was free until now.
        const check = this.#mayHaveAccount && (await this.#with.auth.checkEmailForSignUp(this.state.form.email));
        if (check && !check.ok && isEmailTaken(check.failure)) this.#succeed({ type: 'signInNeeded' });
        else this.#fail(result.failure.message);
        return;
      }
      const user = result.value;
      await signInUser(user);
      this.#succeed({ type: 'signedUp', user });
    },
  };

  /** Takes back what was said of these fields once they are right. */
  #change(changes: Partial<SignUp>, fields: readonly SignUpField[] = []): void {
    const next = this.copy(changes);
    const errors = { ...next.errors };
    for (const field of fields) if (errors[field]) errors[field] = firstFault(next, checks, [field])?.message ?? null;
    this.emit({ ...next, errors });
  }

  #areRight(...fields: SignUpField[]): boolean {
    const fault = firstFault(this.state, checks, fields);
    if (fault) this.#tellFault(fault);
    return !fault;
  }

  #tellFault = ({ field, message }: Fault<SignUpField>): void =>
    this.emit(this.copy({ errors: { ...this.state.errors, [field]: message } }));

  /** Asks once about each address. The answer shows as long as the address does. */
  async #checkEmail(email: string): Promise<ApiResult<undefined>> {
    const check = this.#emailChecks.get(email) ?? this.#with.auth.checkEmailForSignUp(email);
    this.#emailChecks.set(email, check);
    const result = await check;
    const isCurrent = email === this.state.form.email;
    if (result.ok) {
      if (isCurrent) this.#change({ checkedEmail: email });
    } else if (!isEmailTaken(result.failure)) {
      this.#emailChecks.delete(email);
    } else if (isCurrent) {
      this.#tellFault({ field: 'email', message: result.failure.message });
    }
    return result;
  }

  /** What the provider knows takes the place of what was typed. */
  async #signUpAs({ authType, socialId, email = '', firstName, lastName }: SignUpFormData): Promise<void> {
    const { form } = this.state;
    const names = { firstName: firstName || form.firstName, lastName: lastName || form.lastName };
    await this.#submitCredentials({
      identity: { authType, socialId },
      form: { ...form, ...names, email, password: '', confirmPassword: '' },
      verifiedEmail: email || null,
    });
  }

  /** The changes count once the backend has accepted them. */
  async #submitCredentials(changes: Partial<SignUp> = {}): Promise<void> {
    const signUp = { ...this.state, ...changes };
    const result = await this.#announce(signUp);
    if (!result.ok) {
      this.#fail(result.failure.message);
      return;
    }
    this.#change({ ...changes, acceptedCredentials: credentialsOf(signUp) });
    this.#succeed({ type: 'loginDataAccepted' });
  }

  #announce = (signUp: SignUp = this.state): Promise<ApiResult<undefined>> => {
    const acceptedCredentials = credentialsOf(signUp);
    const editability = editabilityOf({ ...signUp, acceptedCredentials });
    return this.#with.auth.submitSignUpCredentials(acceptedCredentials, editability);
  };

  /** Answers whether another request may run: there is only one at a time. */
  #begin(): boolean {
    if (this.state.requestStatus === RequestStatus.requesting) return false;
    this.emit(this.copy({ requestStatus: RequestStatus.requesting }));
    return true;
  }

  #succeed(outcome: RegistrationOutcome): void {
    this.emit(this.copy({ requestStatus: RequestStatus.completedWithSuccess, outcome }));
  }

  #refuse(outcome: RegistrationOutcome): void {
    this.emit(this.copy({ requestStatus: RequestStatus.completedWithFailure, outcome }));
  }

  #fail = (message: string): void => this.#refuse({ type: 'failed', message });
}
