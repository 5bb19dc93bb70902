import type { AddressFields, AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import type { confirmAddressPhone } from '#blocks/addresses/confirmAddressPhone.ts';
import { unseenAddresses } from '#blocks/addresses/unseenAddresses.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { nationalNumber } from '#core/textFilters.ts';
import type { UserAddress } from '#data/models/address.ts';
import type { CountryConfig } from '#data/models/country.ts';
import type { AddressType } from '#data/models/enumerations.ts';
import {
  type ValidationResult,
  validateCity,
  validateMobileNumber,
  validateName,
  validateNotEmpty,
} from '#frame/forms/validators.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

type AddressFormEvent =
  /** Nothing that was typed for a place in the former country fits. */
  | { type: 'AddressCountryChanged'; country: CountryConfig }
  | { type: 'AddressKindChanged'; kind: AddressType }
  | { type: 'AddressDefaultChanged'; isDefault: boolean }
  | { type: 'AddressFieldChanged'; field: keyof AddressFields; typed: string }
  /** The user wants to confirm the phone number before he saves. */
  | { type: 'AddressOtpRequested' }
  /** The user wants to save. */
  | { type: 'AddressSubmitted' };

/** How the form opens. */
export interface AddressFormStart {
  /** The edited address, if any. */
  readonly id: number | null;
  readonly country: CountryConfig | null;
  readonly phoneCode: string;
  readonly kind: AddressType;
  readonly isDefault: boolean;
  /** Null while nobody has asked: the user is not offered to confirm his number before he has typed one. */
  readonly isPhoneVerified: boolean | null;
  /** What the fields show until somebody types. */
  readonly initialFields: AddressFields;
}

export interface AddressFormState extends AddressFormStart {
  readonly errors: Readonly<Partial<Record<keyof AddressFields, ValidationResult>>>;
  readonly isChanged: boolean;
  readonly isBusy: boolean;
  /** For one emission only. */
  readonly saved: readonly UserAddress[] | null;
}

interface Services {
  addresses: AddressRepository;
  confirmPhone: typeof confirmAddressPhone;
}

/** The address form. It saves the address once its phone number is confirmed or the user has put that off. */
export class AddressOtpBloc extends Bloc<AddressFormEvent, AddressFormState> {
  protected override readonly oneShot = { saved: null };
  readonly #with: Services;
  readonly #book: ReturnType<typeof unseenAddresses>;
  #typed: AddressFields;

  constructor(services: Services, start: AddressFormStart) {
    super({ ...start, errors: {}, isChanged: false, isBusy: false, saved: null });
    this.#with = services;
    this.#book = unseenAddresses(services.addresses);
    this.#typed = start.initialFields;
  }

  protected readonly on: Handlers<AddressFormEvent> = {
    AddressCountryChanged: ({ country }) => {
      if (country.id === this.state.country?.id) return;
      this.#typed = emptyFields;
      const phoneCode = country.phone_codes[0] ?? '';
      this.#change({ country, phoneCode, initialFields: emptyFields, errors: {}, isPhoneVerified: null });
    },
    AddressKindChanged: ({ kind }) => this.#change({ kind }),
    AddressDefaultChanged: ({ isDefault }) => this.#change({ isDefault }),
    AddressFieldChanged: ({ field, typed }) => {
      this.#typed = { ...this.#typed, [field]: typed };
      const error = checks[field](typed);
      this.#change({ errors: { ...this.state.errors, [field]: error } });
      if (field === 'phone_number') this.#change({ isPhoneVerified: error ? null : false });
    },
    AddressOtpRequested: async () => {
      if ((await this.#confirmPhone()) === 'typed') showToastMessage(text('phoneVerificationSuccessMessage'));
    },
    AddressSubmitted: async () => {
      const fields = Object.entries(this.#shown) as [keyof AddressFields, string][];
      // What is wrong as it was typed is so as well when its digits alone would be right.
      const told = this.state.errors;
      const errors = Object.fromEntries(fields.map(([field, typed]) => [field, told[field] ?? checks[field](typed)]));
      this.emit(this.copy({ errors }));
      if (Object.values(errors).some(error => error !== null)) return;
      const save = () => this.#save();
      if (this.state.isPhoneVerified || (await this.#confirmPhone(save))) await save();
    },
  };

  /** The fields as the user sees them. */
  get #shown(): AddressFields {
    return { ...this.#typed, phone_number: nationalNumber(this.#typed.phone_number, this.state.phoneCode) };
  }

  #change(changes: Partial<AddressFormState>): void {
    this.emit(this.copy({ ...changes, isChanged: true }));
  }

  /** Whoever saves the address can put it off. */
  async #confirmPhone(onVerifyLater?: () => void) {
    const phone = { phone_code: this.state.phoneCode, phone_number: this.#typed.phone_number };
    const setBusy = (isBusy: boolean) => this.emit(this.copy({ isBusy }));
    const proof = await this.#with.confirmPhone(phone, setBusy, onVerifyLater);
    if (proof) this.emit(this.copy({ isPhoneVerified: true }));
    return proof;
  }

  async #save(): Promise<void> {
    const { id, kind, country, phoneCode, isDefault } = this.state;
    const choices = { kind, phone_code: phoneCode, country_id: country?.id ?? null, default: isDefault };
    const address = { ...this.#typed, ...choices };
    this.emit(this.copy({ isBusy: true }));
    const { addresses } = this.#with;
    const wanted = { ...this.#shown, kind, ...(id !== null && { id, default: isDefault }) };
    const result = await this.#book.change(
      () => (id === null ? addresses.addAddress(address) : addresses.updateAddress(id, address)),
      now => now.some(saved => isLike(saved, wanted)) && now,
    );
    if (!result.ok) {
      // The user may have left the form by now.
      showToastMessage(result.failure.message);
      return this.emit(this.copy({ isBusy: false }));
    }
    // An empty answer says only that it is saved.
    const book = result.value.length ? result : await this.#book.load();
    this.emit(this.copy({ isBusy: false, saved: book.ok ? book.value : [] }));
  }
}

function isLike(saved: UserAddress, wanted: Partial<UserAddress>): boolean {
  const shown = { ...saved, phone_number: nationalNumber(saved.phone_number, saved.phone_code) };
  return Object.entries(wanted).every(([key, value]) => (shown[key as keyof UserAddress] ?? '') === value);
}

export const emptyFields: AddressFields = {
  house_number: '',
  street: '',
  landmark: '',
  city: '',
  first_name: '',
  last_name: '',
  phone_number: '',
};

const checks: Readonly<Record<keyof AddressFields, (value: string) => ValidationResult>> = {
  house_number: value => validateNotEmpty(value, 'houseNumberValidationError'),
  street: value => validateNotEmpty(value, 'streetBlankError'),
  landmark: () => null,
  city: validateCity,
  first_name: value => validateName(value, 'first'),
  last_name: value => validateName(value, 'last'),
  phone_number: validateMobileNumber,
};
