import { Bloc, type Handlers } from '#core/Bloc.ts';
import { type OTPType, RequestStatus } from '#data/models/enumerations.ts';
import type { ApiFailure } from '#frame/network/failures.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { Countdown } from './Countdown.ts';
import type { OtpRepository } from './OtpRepository.ts';
import type { OtpAnswer, OtpRequest } from './otpCalls.ts';

type OtpEvent = { type: 'OtpRequested' } | { type: 'OtpResendRequested' } | { type: 'OtpCodeSubmitted'; code: string };

export interface OtpState<Purpose extends OTPType> {
  /** Of what the user waits for: the first code, or the check of the typed one. */
  readonly status: RequestStatus;
  /** Whether the user has been sent a code. */
  readonly isSent: boolean;
  /** Another code has been asked for. Meanwhile the one before may still arrive, and be typed and checked. */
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
    OtpRequested: async () => {
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const sent = await this.#sendCode();
      const status = sent.isSent ? RequestStatus.completedWithSuccess : RequestStatus.completedWithFailure;
      this.emit(this.copy({ ...sent, status }));
    },

    OtpResendRequested: async () => {
      this.emit(this.copy({ isResending: true, sendError: null, codeFailure: null }));
      const sent = await this.#sendCode();
      this.emit(this.copy({ ...sent, isResending: false }));
    },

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

  /** Answers how that has ended. */
  async #sendCode(): Promise<Partial<OtpState<Purpose>>> {
    const { purpose, request } = this.#task;
    const result = this.state.isSent
      ? await this.#auth.resendOtp(purpose, request)
      : await this.#auth.sendOtp(purpose, request);
    if (!result.ok) return { sendError: result.failure.message };
    this.countdown.start(result.value.remaining_time);
    return { isSent: true };
  }
}
