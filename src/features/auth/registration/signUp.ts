import { dequal } from 'dequal';
import type { CountryConfig } from '#data/models/country.ts';
import { AuthType, NameType } from '#data/models/enumerations.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import type { SignUpRequest } from '#features/auth/AuthRepository.ts';
import type { Checks } from '#features/auth/firstFault.ts';
import {
  validateConfirmPassword,
  validateEmailFormat,
  validatePasswordComplexity,
  validateRegistrationCountry,
} from '#features/auth/validators.ts';
import { validateCity, validateMobileNumber, validateName } from '#frame/forms/validators.ts';
import type { SignUpFormData } from '#frame/user/signInData.ts';

/** Who is about to get an account, as far as he has told. */
export interface SignUp {
  /** By e-mail, unless an identity provider vouches for him. */
  readonly identity: Pick<SignUpFormData, 'authType' | 'socialId'>;
  readonly form: SignUpForm;
  readonly residenceCountry: CountryConfig | null;
  /** Whose dialling code the user has chosen. Until then it is that of his residence. */
  readonly phoneCountry: CountryConfig | null;
  readonly selectedModelOfInterest: VehicleModelDetails | null;
  /** The last address that the backend has found free. */
  readonly checkedEmail: string | null;
  readonly verifiedEmail: string | null;
  readonly verifiedPhone: PhoneNumber | null;
  readonly acceptedCredentials: SignUpFormData | null;
}

/** As typed. */
export interface SignUpForm {
  readonly email: string;
  readonly password: string;
  readonly confirmPassword: string;
  readonly firstName: string;
  readonly lastName: string;
  readonly city: string;
  readonly phoneNumber: string;
}

export type SignUpField = keyof SignUpForm | 'country';

export interface PhoneNumber {
  readonly phone_code: string;
  readonly phone_number: string;
}

export const emptySignUp: SignUp = {
  identity: { authType: AuthType.email, socialId: '' },
  form: { email: '', password: '', confirmPassword: '', firstName: '', lastName: '', city: '', phoneNumber: '' },
  residenceCountry: null,
  phoneCountry: null,
  selectedModelOfInterest: null,
  checkedEmail: null,
  verifiedEmail: null,
  verifiedPhone: null,
  acceptedCredentials: null,
};

export const checks: Checks<SignUp, SignUpField> = {
  email: ({ form }) => validateEmailFormat(form.email),
  password: ({ form }) => validatePasswordComplexity(form.password),
  confirmPassword: ({ form }) => validateConfirmPassword(form.password, form.confirmPassword),
  firstName: ({ form }) => validateName(form.firstName, NameType.first),
  lastName: ({ form }) => validateName(form.lastName, NameType.last),
  country: ({ residenceCountry }) => validateRegistrationCountry(residenceCountry?.name ?? ''),
  city: ({ form }) => validateCity(form.city),
  phoneNumber: signUp => {
    const { phone_code, phone_number } = phoneOf(signUp);
    // Where its dialling code ends isn't known yet.
    return !phone_code && phone_number.startsWith('+') ? null : validateMobileNumber(phone_number);
  },
};

export const isSocial = ({ identity }: SignUp): boolean => identity.authType !== AuthType.email;

export const isEmailVerified = ({ form, verifiedEmail }: SignUp): boolean => form.email === verifiedEmail;

export const isPhoneVerified = (signUp: SignUp): boolean => dequal(phoneOf(signUp), signUp.verifiedPhone);

/** Whether the backend knows already with what the user is going to sign in. A provider's word is enough. */
export const areCredentialsAccepted = (signUp: SignUp): boolean =>
  isSocial(signUp) || dequal(credentialsOf(signUp), signUp.acceptedCredentials);

export const phoneCountryOf = ({ phoneCountry, residenceCountry }: SignUp): CountryConfig | null =>
  phoneCountry ?? residenceCountry;

export const phoneOf = (signUp: SignUp): PhoneNumber => ({
  phone_code: phoneCountryOf(signUp)?.phone_codes[0] ?? '',
  phone_number: signUp.form.phoneNumber,
});

export const credentialsOf = ({ identity, form }: SignUp): SignUpFormData =>
  identity.authType === AuthType.email
    ? { ...identity, email: form.email, password: form.password }
    : { ...identity, email: form.email };

/** What a provider has told of the user stays as it is, but not what he has added himself. */
export function editabilityOf({
  identity,
  form,
  acceptedCredentials,
}: SignUp): Pick<SignUpRequest, 'email_editable' | 'phone_editable'> {
  const { authType } = identity;
  return {
    email_editable: authType === AuthType.email || (authType !== AuthType.google && !acceptedCredentials?.email),
    phone_editable: !form.phoneNumber,
  };
}

export function signUpRequestOf(signUp: SignUp): SignUpRequest {
  const { form, residenceCountry, selectedModelOfInterest } = signUp;
  const { phone_code, phone_number } = phoneOf(signUp);
  return {
    credentials: credentialsOf(signUp),
    first_name: form.firstName,
    last_name: form.lastName,
    phone_number,
    phone_code: Number(phone_code),
    country_id: String(residenceCountry?.id),
    city: form.city,
    ...editabilityOf(signUp),
    ...(selectedModelOfInterest && { demo_model_id: String(selectedModelOfInterest.id) }),
  };
}
