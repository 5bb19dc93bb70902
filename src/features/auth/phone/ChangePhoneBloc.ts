/*
 * Holds the two typed numbers and their country, and decides when a code may be asked for. Typing
 * only updates a fault that is already there, while a request runs all checks and, if they pass,
 * emits codeReceiver as the signal for the page to go on. The checks return text keys; the fault
 * in the state carries the finished message.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { numberBesideCode } from '#core/textFilters.ts';
import type { CountryConfig } from '#data/models/country.ts';
import { type Fault, firstFault, remainingFault } from '#features/auth/firstFault.ts';
import { validateMobileNumber } from '#frame/forms/validators.ts';

type ChangePhoneEvent =
  | { type: 'CountryCodeChosenEvent'; country: CountryConfig }
  | { type: 'NewPhoneChangedEvent'; typed: string }
  | { type: 'ConfirmPhoneChangedEvent'; typed: string }
  | { type: 'RequestPhoneOtpEvent' };

interface Phones {
  /** It supplies the dialling code. */
  readonly country: CountryConfig | null;
  /**
   * Kept just as it was typed; the dialling code is cut off only when a country is chosen.
   */
  readonly newPhone: string;
  readonly confirmPhone: string;
}

export interface ChangePhoneState extends Phones {
  readonly fault: Fault<'newPhone' | 'confirmPhone'> | null;
  /** The number to which a code is to be sent; for one emission only. */
  readonly codeReceiver: { readonly phone_code: string; readonly phone_number: string } | null;
}

/** Checks the number that is to take the place of the user's own. An accepted code changes it. */
export class ChangePhoneBloc extends Bloc<ChangePhoneEvent, ChangePhoneState> {
  protected override readonly oneShot = { codeReceiver: null };

  constructor(country: CountryConfig | null) {
    super({ country, newPhone: '', confirmPhone: '', fault: null, codeReceiver: null });
  }

  protected readonly on: Handlers<ChangePhoneEvent> = {
    CountryCodeChosenEvent: ({ country }) => {
      // Needs the code of the chosen country and that of the country before, which is still in the
      // state. So both numbers have to be worked out before the emission below.
      const numberOf = (typed: string) => numberBesideCode(typed, phoneCodeOf({ country }), phoneCodeOf(this.state));
      const { newPhone, confirmPhone } = this.state;
      this.emit(
        this.copy({ country, newPhone: numberOf(newPhone), confirmPhone: numberOf(confirmPhone), fault: null }),
      );
    },
    NewPhoneChangedEvent: ({ typed }) => this.#change({ newPhone: typed }),
    ConfirmPhoneChangedEvent: ({ typed }) => this.#change({ confirmPhone: typed }),

    RequestPhoneOtpEvent: () => {
      // The order counts: with both fields wrong, the fault of newPhone is the one reported.
      const fault = firstFault(this.state, checks, ['newPhone', 'confirmPhone']);
      this.emit(this.copy({ fault }));
      if (fault) return;
      // The code can't be empty here, since the check of newPhone fails without one.
      const codeReceiver = { phone_code: phoneCodeOf(this.state), phone_number: this.state.newPhone };
      this.emit(this.copy({ codeReceiver }));
    },
  };

  #change(changes: Partial<Phones>): void {
    const next = this.copy(changes);
    // Judges the new values together, since a change of newPhone can also settle a fault of
    // confirmPhone.
    this.emit({ ...next, fault: remainingFault(next, checks, next.fault) });
  }
}

/** Empty as long as there is none. */
export const phoneCodeOf = ({ country }: Pick<Phones, 'country'>): string => country?.phone_codes[0] ?? '';

const checks = {
  newPhone: (phones: Phones) =>
    phoneCodeOf(phones) ? validateMobileNumber(phones.newPhone) : 'selectCountryCodeTitle',
  confirmPhone: ({ newPhone, confirmPhone }: Phones) => {
    // Without this line two empty fields would pass as equal.
    if (!confirmPhone) return 'mobileBlankError';
    return confirmPhone === newPhone ? null : 'confirmPhoneErrorMessage';
  },
} as const;
