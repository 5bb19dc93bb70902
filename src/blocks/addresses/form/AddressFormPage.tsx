/*
 * Registers the address form's route and draws the form from the state of an AddressOtpBloc. The
 * bloc is built from the route arguments and addressFormStart; after that the view only reads its
 * state and answers the user's input with events. What is typed stays inside the bloc and is not
 * in its state, so the fields receive just their first texts and their errors. A successful save
 * arrives as a one-time `saved` list, from which the listener picks the address that the page
 * closes with.
 */
import { Fragment } from 'react';
import { type AddressFields, AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import { confirmAddressPhone } from '#blocks/addresses/confirmAddressPhone.ts';
import { nationalNumber } from '#core/textFilters.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { AddressType, addressTypeLabels } from '#data/models/enumerations.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { AddressFormArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { VerifiedBadge } from '#ui/controls/badges/VerifiedBadge.tsx';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import { ChoiceChipBar } from '#ui/controls/fields/ChoiceChipBar.tsx';
import { PhoneCodeSelector } from '#ui/controls/fields/PhoneCodeSelector.tsx';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useLeaveForm } from '#ui/pages/useLeaveForm.ts';
import { AddressOtpBloc } from './AddressOtpBloc.ts';
import { addedAddress } from './addedAddress.ts';
import { addressFormStart } from './addressFormStart.ts';

export default page('/address_form_page', {
  holders: ({ address, countryId = null }: AddressFormArgs) => {
    const countries = get(CountryDataCubit);
    // A countryId that matches no country falls back to the effective app country. Either one
    // counts for a new address only: a saved address has its country looked up by name.
    const start = addressFormStart(address, {
      user: get(UserDataCubit).state.user,
      country: countries.findCountryById(countryId) ?? get(LocationDataCubit).effectiveAppCountry,
      countries: countries.state.countries,
    });
    return {
      form: new AddressOtpBloc({ addresses: get(AddressRepository), confirmPhone: confirmAddressPhone }, start),
    };
  },
  view: AddressFormPage,
});

/**
 * Field, label text and autofill token, in the order on the screen. `as const` keeps the literal
 * types, which `bind` and `text` rely on.
 */
const placeFields = [
  ['house_number', 'houseNameNumTitle', 'address-line1'],
  ['street', 'streetTitle', 'address-line2'],
  ['landmark', 'landmark', 'off'],
  ['city', 'cityFieldTitle', 'address-level2'],
] as const;
/**
 * The phone number is not listed here, because it needs a code selector and a first text of its
 * own.
 */
const personFields = [
  ['first_name', 'firstNameFieldTitle', 'given-name'],
  ['last_name', 'lastNameFieldTitle', 'family-name'],
] as const;

/** Adds an address to the user's address book, or changes one. Closes with it. */
function AddressFormPage({ form, args }: { form: AddressOtpBloc; args: AddressFormArgs }) {
  const { text } = useTexts();
  const { country, phoneCode, kind, isDefault, isPhoneVerified, errors, isChanged, isBusy, initialFields } =
    useHolder(form);
  const close = useClosePage();
  const isNew = args.address === null;

  // An empty list is truthy too, so a save whose address book could not be read still closes the
  // page, with null: nothing is found by id, and addedAddress([]) gives null. An edited address is
  // found by its id, a new one by comparison with `args.known`.
  useHolderListener(form, ({ saved }) => {
    if (saved) close(saved.find(({ id }) => id === args.address?.id) ?? addedAddress(saved, args.known, isDefault));
  });

  // Reached only when the route fixes no country, as the picker otherwise gets no onTap.
  const chooseCountry = () =>
    get(NavigationService).pushRoute('/countryListSelectionPage', {
      selectedCountryId: country?.id ?? null,
      // Choosing the same country again changes nothing; another one empties the fields and takes
      // that country's first phone code.
      onSelected: chosen => form.add({ type: 'AddressCountryChanged', country: chosen }),
    });
  // The bloc never sets isChanged back to false, so a letter that was typed and removed again
  // still counts as a change.
  const leave = useLeaveForm(() => isChanged);
  // An error is undefined before a field's first check and null once it passes, so `text` is
  // called only for a real error key.
  const bind = (field: keyof AddressFields) => ({
    initialText: initialFields[field],
    errorText: errors[field] && text(errors[field]),
    onChanged: (typed: string) => form.add({ type: 'AddressFieldChanged', field, typed }),
  });
  const textFields = (fields: typeof placeFields | typeof personFields) =>
    fields.map(([field, label, autoComplete]) => (
      <AppTextField
        key={field}
        {...bind(field)}
        label={text(label)}
        autoComplete={autoComplete}
        capitalization="words"
      />
    ));
  // Null hides the badge altogether, for example while the typed number fails its check; false
  // shows it with the offer to confirm.
  const verifiedBadge = isPhoneVerified !== null && (
    <VerifiedBadge isVerified={isPhoneVerified} onVerify={() => form.add({ type: 'AddressOtpRequested' })} />
  );

  // In the phone selector, initialText must follow the spread of `bind`, or the unshortened number
  // would replace the national one. The default checkbox is left out for an address that already
  // is the default, so that cannot be undone here.
  const body = (
    <div className="column24">
      <PickerField
        label={text('country')}
        text={country?.name ?? ''}
        icon="assets/images/icon_right_black.svg"
        onTap={args.countryId ? undefined : chooseCountry}
      />
      {/* Another country begins with new fields. */}
      <Fragment key={country?.id}>
        <TitledSection title={text('addressDetails')}>{textFields(placeFields)}</TitledSection>
        <TitledSection title={text('contactDetails')}>
          {textFields(personFields)}
          <PhoneCodeSelector
            {...bind('phone_number')}
            initialText={nationalNumber(initialFields.phone_number, phoneCode)}
            phoneCode={phoneCode}
            suffix={verifiedBadge}
          />
        </TitledSection>
      </Fragment>
      <TitledSection title={text('saveAddressTypeTitle')}>
        <ChoiceChipBar
          options={Object.values(AddressType).map(value => ({ value, label: text(addressTypeLabels[value]) }))}
          selected={kind}
          onSelected={chosen => form.add({ type: 'AddressKindChanged', kind: chosen })}
        />
        {!args.address?.default && (
          <CheckBoxRow
            label={text('defaultLabel')}
            isChecked={isDefault}
            onChanged={isChecked => form.add({ type: 'AddressDefaultChanged', isDefault: isChecked })}
          />
        )}
      </TitledSection>
    </div>
  );
  // The primary button only adds an event. Errors come back through the state, and the page closes
  // through the listener above.
  return (
    <BrandScaffold
      title={text(isNew ? 'addNewAddress' : 'editAddress')}
      showCloseButton
      onClose={leave}
      isLoading={isBusy}
      scrollBody={body}
      bottomPanel={
        <BottomActionPanel
          primaryText={text(isNew ? 'btnSave' : 'update')}
          onPrimary={() => form.add({ type: 'AddressSubmitted' })}
        />
      }
    />
  );
}
