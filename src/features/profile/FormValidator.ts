import { Cubit } from '#core/Cubit.ts';
import type { CountryConfig } from '#data/models/country.ts';
import {
  type ValidationResult,
  validateContactEmail,
  validateMobileNumber,
  validateName,
} from '#frame/forms/validators.ts';

const checks = {
  firstName: name => validateName(name, 'first'),
  lastName: name => validateName(name, 'last'),
  email: validateContactEmail,
  phoneNumber: validateMobileNumber,
} satisfies Record<string, (value: string) => ValidationResult>;

export type ContactField = keyof typeof checks;

export interface ContactFormState {
  readonly errors: Readonly<Partial<Record<ContactField, ValidationResult>>>;
  /** Where the person lives, or whose dialling code his number has. */
  readonly country: CountryConfig | null;
}

/** The state of a form about a person: it checks each field as it changes, and all before they are taken over. */
export class FormValidator extends Cubit<ContactFormState> {
  constructor(country: CountryConfig | null) {
    super({ errors: {}, country });
  }

  /** Answers whether all the given fields are right. */
  validate(fields: Readonly<Partial<Record<ContactField, string>>>): boolean {
    const given = Object.entries(fields) as [ContactField, string][];
    const found = Object.fromEntries(given.map(([field, value]) => [field, checks[field](value)]));
    this.emit(this.copy({ errors: { ...this.state.errors, ...found } }));
    return Object.values(found).every(error => error === null);
  }

  selectCountry = (country: CountryConfig): void => this.emit(this.copy({ country }));
}
