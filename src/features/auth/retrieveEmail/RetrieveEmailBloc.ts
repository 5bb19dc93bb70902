/*
 * Checks a chassis number and a phone number and has a one-time code sent for them. Edits pass
 * through one private method, which keeps the fault on show in line with the form, while
 * submitting looks for faults afresh and then calls the repository. The outcome is emitted as
 * codeSent or message, on which the page acts; the code itself is entered and verified elsewhere.
 */
import type { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import type { OtpRequest } from '#blocks/oneTimeCode/otpCalls.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { numberBesideCode } from '#core/textFilters.ts';
import type { CountryConfig } from '#data/models/country.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { type Fault, firstFault, remainingFault } from '#features/auth/firstFault.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { validateChassisNumber, validateNotEmpty } from '#frame/forms/validators.ts';

type RetrieveEmailEvent =
  | { type: 'RetrieveEmailCountryEvent'; country: CountryConfig }
  | { type: 'RetrieveEmailPhoneEvent'; phoneNumber: string }
  | { type: 'RetrieveEmailVinEvent'; vin: string }
  | { type: 'RetrieveEmailSubmitEvent' };

interface RetrieveEmailForm {
  readonly vin: string;
  readonly phoneNumber: string;
  /** Of the phone number. */
  readonly country: CountryConfig | null;
}

export interface RetrieveEmailState extends RetrieveEmailForm {
  /**
   * One for the whole form, so the page marks one field at a time.
   */
  readonly fault: Fault<keyof typeof checks> | null;
  readonly status: RequestStatus;
  /** These two are for one emission only: to whom a code was sent, or why none was. */
  readonly codeSent: { readonly request: OtpRequest<'retrieveEmail'>; readonly remainingTime: number } | null;
  readonly message: string | null;
}

/** Has a code sent to somebody who knows his vehicle and phone number, but not the address of his account. */
export class RetrieveEmailBloc extends Bloc<RetrieveEmailEvent, RetrieveEmailState> {
  /**
   * What the two fall back to after their emission. The page acts on any state that holds them, so
   * if they stayed, the next keystroke would open the sheet or show the message again.
   */
  protected override readonly oneShot = { codeSent: null, message: null };
  readonly #codes: OtpRepository;
  readonly #analytics: AnalyticsService;

  constructor(codes: OtpRepository, analytics: AnalyticsService) {
    super({
      vin: '',
      phoneNumber: '',
      country: null,
      fault: null,
      status: RequestStatus.notRequested,
      codeSent: null,
      message: null,
    });
    this.#codes = codes;
    this.#analytics = analytics;
  }

  protected readonly on: Handlers<RetrieveEmailEvent> = {
    RetrieveEmailCountryEvent: ({ country }) => {
      // The state still holds the former country here, whose code is needed beside the new one.
      // Country and number then change in one emission, so the check never sees the new code with
      // the old number.
      const phoneNumber = numberBesideCode(this.state.phoneNumber, codeOf(country), codeOf(this.state.country));
      this.#change({ country, phoneNumber });
    },
    RetrieveEmailPhoneEvent: ({ phoneNumber }) => this.#change({ phoneNumber }),
    RetrieveEmailVinEvent: ({ vin }) => this.#change({ vin }),

    RetrieveEmailSubmitEvent: async () => {
      const { vin, phoneNumber, country, status } = this.state;
      // A second tap while the first request is under way would have another code sent.
      if (status === RequestStatus.requesting) return;
      const fault = firstFault(this.state, checks, ['vin', 'phoneNumber']);
      // Emitted before the request is awaited, as the guard above relies on it.
      this.emit(this.copy({ fault, status: fault ? RequestStatus.notRequested : RequestStatus.requesting }));
      if (fault) return;

      // Takes out the first plus sign only: '+49123' becomes '49123'.
      const request = { vin, phone_number: phoneNumber.replace('+', ''), phone_code: codeOf(country) };
      const result = await this.#codes.sendOtp('retrieveEmail', request);
      if (!result.ok) {
        // What was typed stays, and the status no longer holds back another try.
        this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
        return;
      }
      this.#analytics.executeEvent('retrieveEmailSuccess');
      const codeSent = { request, remainingTime: result.value.remaining_time };
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, codeSent }));
    },
  };

  #change(changes: Partial<RetrieveEmailState>): void {
    const next = this.copy(changes);
    // Worked out from the changed form, since this.state is still the one before the edit.
    this.emit({ ...next, fault: remainingFault(next, checks, next.fault) });
  }
}

const codeOf = (country: CountryConfig | null): string => country?.phone_codes[0] ?? '';

/**
 * The keys are also the field names that a fault can carry. With a country code chosen, a number
 * must not bring its own: '+49123' and '0049123' are invalid, '0123' passes.
 */
const checks = {
  vin: ({ vin }: RetrieveEmailForm) => validateChassisNumber(vin),
  // However long it is: the backend knows whether there is such a user. One with another code is of another country.
  phoneNumber: ({ phoneNumber, country }: RetrieveEmailForm) =>
    validateNotEmpty(phoneNumber, 'mobileBlankError') ??
    (codeOf(country) && /^(\+|00)/.test(phoneNumber) ? 'invalidMobileNumber' : null),
};
