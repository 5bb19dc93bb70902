import { Bloc, type Handlers } from '#core/Bloc.ts';
import { type OTPType, RequestStatus } from '#data/models/enumerations.ts';
import type { ApiFailure } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { Countdown } from './Countdown.ts';
import type { OtpRepository } from './OtpRepository.ts';
import type { OtpAnswer, OtpRequest } from './otpCalls.ts';

type OtpEvent = { type: 'OtpRequested' } | { type: 'OtpResendRequested' } | { type: 'OtpCodeSubmitted'; code: string };

export interface OtpState<Purpose extends OTPType> {
  readonly status: RequestStatus;
  /** Whether the user has been sent a code. */
  readonly isSent: boolean;
  readonly isResending: boolean;
  /** Why no code could be sent. */
  readonly sendError: string | null;
  /** Why the typed code was not accepted. */
  readonly codeFailure: ApiFailure | null;
  readonly verified: { readonly answer: OtpAnswer<Purpose> } | null;
}

export interface OtpTask<Purpose extends OTPType> {
  purpose: Purpose;
  request: OtpRequest<Purpose>;
  /** The seconds until another code may be asked for, when the first one has been sent already. */
  remainingTime?: number;
  /** Sends the typed code, with what else belongs to that, such as finding out what is true when the answer was lost. */
  settle?: (send: () => Promise<ApiResult<OtpAnswer<Purpose>>>) => Promise<ApiResult<OtpAnswer<Purpose>>>;
}

/** Proves by a one-time password that an address or phone number is the user's own. */
export class OtpBloc<Purpose extends OTPType = OTPType> extends Bloc<OtpEvent, OtpState<Purpose>> {
  /** Until another code may be asked for. */
  readonly countdown = new Countdown();
  readonly #auth: OtpRepository;
  readonly #task: OtpTask<Purpose>;

  constructor(auth: OtpRepository, task: OtpTask<Purpose>) {
    super({
      status: RequestStatus.notRequested,
      isSent: task.remainingTime !== undefined,
      isResending: false,
      sendError: null,
      codeFailure: null,
      verified: null,
    });
    this.#auth = auth;
    this.#task = task;
    if (task.remainingTime === undefined) this.add({ type: 'OtpRequested' });
    else this.countdown.start(task.remainingTime);
  }

  override close(): void {
    this.countdown.close();
    super.close();
  }

  protected readonly on: Handlers<OtpEvent> = {
    OtpRequested: () => this.#requestCode(),
    OtpResendRequested: () => this.#requestCode({ isResending: true }),
    OtpCodeSubmitted: async ({ code }) => {
      const { purpose, request, settle = send => send() } = this.#task;
      this.emit(this.copy({ status: RequestStatus.requesting, codeFailure: null }));
      const result = await settle(() => this.#auth.verifyOtp(purpose, request, code));
      this.emit(
        result.ok
          ? this.copy({ status: RequestStatus.completedWithSuccess, verified: { answer: result.value } })
          : this.copy({ status: RequestStatus.completedWithFailure, codeFailure: result.failure }),
      );
    },
  };

  async #requestCode({ isResending = false } = {}): Promise<void> {
    const { purpose, request } = this.#task;
    this.emit(this.copy({ status: RequestStatus.requesting, isResending, sendError: null, codeFailure: null }));
    const result = this.state.isSent
      ? await this.#auth.resendOtp(purpose, request)
      : await this.#auth.sendOtp(purpose, request);
    if (result.ok) this.countdown.start(result.value.remaining_time);
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, isResending: false, isSent: true })
        : this.copy({
            status: RequestStatus.completedWithFailure,
            isResending: false,
            sendError: result.failure.message,
          }),
    );
  }
}
