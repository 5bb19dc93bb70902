/*
 * Keeps the two typed addresses, the fault to show and the backend's last refusal. Typing a
 * well-formed new address asks the backend at once whether it is taken; submitting checks both
 * fields and then announces the address through `codeReceiver`. Sending the code and changing the
 * account are left to whoever listens.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { type AuthRepository, isEmailTaken } from '#features/auth/AuthRepository.ts';
import { type Fault, firstFault, remainingFault } from '#features/auth/firstFault.ts';
import { validateEmailFormat } from '#features/auth/validators.ts';

type ChangeEmailEvent =
  | { type: 'NewEmailChanged'; typed: string }
  | { type: 'ConfirmEmailChanged'; typed: string }
  | { type: 'ChangeEmailSubmitted' };

interface Emails {
  readonly newEmail: string;
  readonly confirmEmail: string;
}

export interface ChangeEmailState extends Emails {
  readonly fault: Fault<keyof Emails> | null;
  /** The last address that the backend has refused, and in which words. */
  readonly taken: { readonly email: string; readonly message: string } | null;
  /** The address to which a code is to be sent; for one emission only. */
  readonly codeReceiver: string | null;
}

/** Checks the address that is to take the place of the user's own. An accepted code changes it. */
export class ChangeEmailBloc extends Bloc<ChangeEmailEvent, ChangeEmailState> {
  /**
   * Without this the address would stay in the state after a submit, and listeners would meet it
   * again at the next keystroke.
   */
  protected override readonly oneShot = { codeReceiver: null };
  readonly #auth: AuthRepository;

  constructor(auth: AuthRepository) {
    super({ newEmail: '', confirmEmail: '', fault: null, taken: null, codeReceiver: null });
    this.#auth = auth;
  }

  protected readonly on: Handlers<ChangeEmailEvent> = {
    NewEmailChanged: async ({ typed }) => {
      // Has to come before the request, since the comparison after it relies on `newEmail` being
      // the latest text.
      this.#change({ newEmail: typed });
      if (validateEmailFormat(typed)) return;
      const result = await this.#auth.checkEmailForSignUp(typed);
      if (result.ok || !isEmailTaken(result.failure) || typed !== this.state.newEmail) return;
      this.emit(this.copy({ taken: { email: typed, message: result.failure.message } }));
    },
    ConfirmEmailChanged: ({ typed }) => this.#change({ confirmEmail: typed }),

    ChangeEmailSubmitted: () => {
      const { newEmail, taken } = this.state;
      const fault = firstFault(this.state, checks, ['newEmail', 'confirmEmail']);
      this.emit(this.copy({ fault }));
      // An old refusal stays in `taken` but counts only while the same address is in the field.
      if (!fault && taken?.email !== newEmail) this.emit(this.copy({ codeReceiver: newEmail }));
    },
  };

  #change(changes: Partial<Emails>): void {
    // The check of `confirmEmail` reads both addresses, so the fault has to be judged on the new
    // pair: correcting `newEmail` can settle a mismatch shown at the other field.
    const next = this.copy(changes);
    this.emit({ ...next, fault: remainingFault(next, checks, next.fault) });
  }
}

const checks = {
  newEmail: ({ newEmail }: Emails) => validateEmailFormat(newEmail, { isNewEmail: true }),
  confirmEmail: ({ newEmail, confirmEmail }: Emails) => {
    if (!confirmEmail) return 'confirmEmailEmptyMessage';
    return confirmEmail.toLowerCase() === newEmail.toLowerCase() ? null : 'confirmEmailError';
  },
} as const;
