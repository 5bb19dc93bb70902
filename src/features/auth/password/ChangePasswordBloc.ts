/*
 * Keeps the typed passwords, checks them and sends a change or a reset. Both submissions share
 * #submit, which takes the fields to check and the request to send, and deals with the status, the
 * fault and the closing toast. When a failure leaves open whether the backend made the change, a
 * second request finds out, so that a change that was made isn't told as failed.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { AuthType, RequestStatus } from '#data/models/enumerations.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';
import { type Fault, firstFault, remainingFault } from '#features/auth/firstFault.ts';
import { validateConfirmPassword, validatePasswordComplexity } from '#features/auth/validators.ts';
import { validateNotEmpty } from '#frame/forms/validators.ts';
import type { PasswordResetTarget } from '#frame/navigation/routeArgs.ts';
import { mayHaveBeenDone } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

type ChangePasswordEvent =
  | { type: 'CurrentPasswordChanged'; typed: string }
  | { type: 'NewPasswordChanged'; typed: string }
  | { type: 'ConfirmPasswordChanged'; typed: string }
  | { type: 'ChangePasswordSubmitted' }
  /** For a user who has proved by a code who he is. */
  | { type: 'ResetPasswordSubmitted'; target: PasswordResetTarget };

interface Passwords {
  readonly currentPassword: string;
  readonly newPassword: string;
  readonly confirmPassword: string;
}

export interface ChangePasswordState {
  readonly passwords: Passwords;
  /**
   * Set by a submission only. Typing can renew or clear it, but never raises one where none was
   * told.
   */
  readonly fault: Fault<keyof Passwords> | null;
  readonly status: RequestStatus;
}

/** Replaces a password that the user knows or has forgotten, and tells him how that ended wherever he is by then. */
export class ChangePasswordBloc extends Bloc<ChangePasswordEvent, ChangePasswordState> {
  readonly #auth: AuthRepository;

  constructor(auth: AuthRepository) {
    super({
      passwords: { currentPassword: '', newPassword: '', confirmPassword: '' },
      fault: null,
      status: RequestStatus.notRequested,
    });
    this.#auth = auth;
  }

  protected readonly on: Handlers<ChangePasswordEvent> = {
    CurrentPasswordChanged: ({ typed }) => this.#change({ currentPassword: typed }),
    NewPasswordChanged: ({ typed }) => this.#change({ newPassword: typed }),
    ConfirmPasswordChanged: ({ typed }) => this.#change({ confirmPassword: typed }),

    ChangePasswordSubmitted: () =>
      this.#submit(['currentPassword', 'newPassword', 'confirmPassword'], async ({ currentPassword, newPassword }) => {
        const result = await this.#auth.changePassword(currentPassword, newPassword);
        // A success, or a failure that rules the change out, is final. Only a doubtful failure
        // goes on to the second request.
        if (result.ok || !mayHaveBeenDone(result.failure)) return result;
        // Only where the change was made, the new password can take its own place.
        const proof = await this.#auth.changePassword(newPassword, newPassword);
        // If the answer to a change from A to B was lost, changing B to B succeeds only when B is
        // already in force, and the user is told of success. If that fails too, the first failure
        // is the one reported.
        return proof.ok ? proof : result;
      }),
    // The current password isn't checked, as the email and the token stand in its place.
    ResetPasswordSubmitted: ({ target: { email, passwordToken } }) =>
      this.#submit(['newPassword', 'confirmPassword'], async ({ newPassword }) => {
        const result = await this.#auth.resetPassword(email, passwordToken, newPassword);
        if (result.ok || !mayHaveBeenDone(result.failure)) return result;
        // Whoever can sign in with it has it. The code that is sent then is the one that he needs next.
        const signInData = { authType: AuthType.email, socialId: '', email, password: newPassword };
        const proof = await this.#auth.login({ signInData, migrateAccount: false });
        // A failed login proves nothing new, so the failure of the reset itself is told.
        return proof.ok ? proof : result;
      }),
  };

  #change(changes: Partial<Passwords>): void {
    const passwords = { ...this.state.passwords, ...changes };
    // Checked against the new passwords, not those still in the state. A mismatch told at
    // confirmPassword can thus also be mended by typing in newPassword, since that check reads
    // both fields.
    this.emit(this.copy({ passwords, fault: remainingFault(passwords, checks, this.state.fault) }));
  }

  async #submit(
    fields: readonly (keyof Passwords)[],
    send: (passwords: Passwords) => Promise<ApiResult<unknown>>,
  ): Promise<void> {
    // The passwords are taken once, here. What is typed while the request runs changes the state,
    // but not what was checked and sent.
    const { passwords, status } = this.state;
    if (status === RequestStatus.requesting) return;
    const fault = firstFault(passwords, checks, fields);
    // One emission shows the fault or starts the request. A fault resets the status, so that the
    // outcome of an earlier attempt doesn't linger beside it.
    this.emit(this.copy({ fault, status: fault ? RequestStatus.notRequested : RequestStatus.requesting }));
    if (fault) return;
    const result = await send(passwords);
    // The toast needs no page that listens, so it is shown even if the user has left this one.
    showToastMessage(result.ok ? text('changePasswordSuccessMessage') : result.failure.message);
    this.emit(
      this.copy({ status: result.ok ? RequestStatus.completedWithSuccess : RequestStatus.completedWithFailure }),
    );
  }
}

/**
 * Stands below the class, yet is ready in time: the handlers read it only when an event arrives,
 * after the whole module has run.
 */
const checks = {
  currentPassword: ({ currentPassword }: Passwords) => validateNotEmpty(currentPassword, 'currentPasswordEmptyMessage'),
  // An untyped password gets its own message and isn't measured against the complexity rules. In a
  // reset with nothing typed, this is the fault told, as newPassword comes first.
  newPassword: ({ newPassword }: Passwords) =>
    newPassword ? validatePasswordComplexity(newPassword) : 'newPasswordEmpty',
  confirmPassword: ({ newPassword, confirmPassword }: Passwords) =>
    validateConfirmPassword(newPassword, confirmPassword),
} as const;
