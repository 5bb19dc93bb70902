/*
 * Shows the personal fields of the registration and sends the choice of countries back to it as
 * events. Text fields are bound through useSignUpFields, and the email field appears only for a
 * social sign-up. The country of residence and the country of the phone code are chosen
 * separately, each with its own event. Nothing is kept in the component itself: what it shows is
 * read from the registration's state.
 */
import { type ReactNode, useEffect } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { validateMobileNumber } from '#frame/forms/validators.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { choosePhoneCode } from '#ui/controls/countryPicker/choosePhoneCode.ts';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { PhoneCodeSelector } from '#ui/controls/fields/PhoneCodeSelector.tsx';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { EmailField } from './EmailField.tsx';
import type { RegistrationBloc } from './RegistrationBloc.ts';
import { isPhoneVerified, isSocial, phoneCountryOf, phoneOf } from './signUp.ts';
import { useSignUpFields } from './useSignUpFields.ts';
import { verifyPhone } from './verifyByCode.ts';

interface PersonalDetailsStepProps {
  registration: RegistrationBloc;
  /** What follows the fields. */
  children?: ReactNode;
}

/** Asks who the user is and where he can be reached. */
export function PersonalDetailsStep({ registration, children }: PersonalDetailsStepProps) {
  const { text } = useTexts();
  const fieldOf = useSignUpFields(registration);
  const state = useHolder(registration);
  // An email in acceptedCredentials makes the email field read-only below; if it is missing or
  // empty, the user can type one.
  const { residenceCountry, acceptedCredentials, errors } = state;
  const navigation = get(NavigationService);
  // The empty dependency list ties the event to mounting, so typing, which renders the step again,
  // does not report another view.
  useEffect(() => get(AnalyticsService).executeEvent('registrationPersonalDetailsScreenViewed'), []);

  const chooseCountry = () =>
    navigation.pushRoute('/countryListSelectionPage', {
      selectedCountryId: residenceCountry?.id ?? null,
      // The page gives its choice back through this callback; the field shows the new name once
      // the registration's state has it.
      onSelected: country => registration.add({ type: 'CountrySelectedEvent', country }),
    });
  // The picker starts from the phone's country, not from the country of residence, and its choice
  // leaves the latter's event alone.
  const changePhoneCode = () =>
    choosePhoneCode(phoneCountryOf(state), country => registration.add({ type: 'PhoneCountrySelectedEvent', country }));
  const { phone_code, phone_number } = phoneOf(state);
  // The validator returns null when it finds no fault. A valid number without a code is not
  // enough: with phone_code '' this is false, phoneBadge is false too, and React renders nothing
  // in its place.
  const canBeCalled = phone_code !== '' && validateMobileNumber(phone_number) === null;
  const phoneBadge = canBeCalled && (
    <VerifiedBadge isVerified={isPhoneVerified(state)} onVerify={() => void verifyPhone(registration)} />
  );
  return (
    <div className="column16">
      <AppTextField {...fieldOf('firstName')} label={text('firstNameFieldTitle')} autoComplete="given-name" />
      <AppTextField {...fieldOf('lastName')} label={text('lastNameFieldTitle')} autoComplete="family-name" />
      {isSocial(state) && <EmailField registration={registration} readOnly={Boolean(acceptedCredentials?.email)} />}
      <PickerField
        label={text('country')}
        text={residenceCountry?.name ?? ''}
        errorText={errors.country}
        icon="assets/images/icon_right_black.svg"
        onTap={() => void chooseCountry()}
      />
      <AppTextField {...fieldOf('city')} label={text('cityFieldTitle')} autoComplete="address-level2" maxLength={20} />
      <PhoneCodeSelector
        {...fieldOf('phoneNumber')}
        numberLabel={text('phoneFieldHint')}
        phoneCode={phone_code || null}
        onCodeTap={changePhoneCode}
        suffix={phoneBadge}
      />
      {children}
    </div>
  );
}
