/*
 * Edits a request's contact person in a form whose fields keep their own text. Each keystroke a
 * field reports goes to the validator alone, and its errors come back through the holder to be
 * shown under the fields. The typed text is read from the inputs through refs only when the user
 * updates. Phone code and country live apart from the inputs, the one in page state and the other
 * in the validator, and both join the typed values in what is handed to the opener.
 */
import { useRef, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { type ContactField, FormValidator } from '#features/profile/FormValidator.ts';
import type { ContactDetailsArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { choosePhoneCode } from '#ui/controls/countryPicker/choosePhoneCode.ts';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { PhoneCodeSelector } from '#ui/controls/fields/PhoneCodeSelector.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';

export default page('/contactDetails', {
  // The validator starts from the country of the contact person, as it is that country's number
  // which is checked first.
  holders: ({ contactInfo }: ContactDetailsArgs) => ({ form: new FormValidator(contactInfo.country) }),
  view: ContactDetailsPage,
});

/** Corrects the contact person of one request; the user's own record stays as it is. */
function ContactDetailsPage({ form, args }: { form: FormValidator; args: ContactDetailsArgs }) {
  const { text } = useTexts();
  const { errors, country } = useHolder(form);
  const firstName = useRef<HTMLInputElement>(null);
  const lastName = useRef<HTMLInputElement>(null);
  const email = useRef<HTMLInputElement>(null);
  const phoneNumber = useRef<HTMLInputElement>(null);
  const close = useClosePage();
  const { contactInfo } = args;
  // The number may be of another country than that of the profile.
  const [phoneCode, setPhoneCode] = useState(contactInfo.phoneCode);

  // The validator holds text keys, which are translated here at render. A field without an error
  // yields a falsy value.
  const errorOf = (field: ContactField) => errors[field] && text(errors[field]);
  // Passes one field under its own name, so typing in the email, say, sends { email: value } and
  // no values of the other three.
  const check = (field: ContactField) => (value: string) => void form.validate({ [field]: value });
  const changePhoneCode = () =>
    choosePhoneCode(country, chosen => {
      // A number typed for the former country is dropped. Setting the value on the element fires
      // no change event, so this alone doesn't validate the emptied field.
      if (phoneNumber.current) phoneNumber.current.value = '';
      // A country may list several codes, of which the first is taken: ['44', '45'] gives '44',
      // and an empty list gives ''.
      setPhoneCode(chosen.phone_codes[0] ?? '');
      form.selectCountry(chosen);
    });
  const update = () => {
    const typed = {
      firstName: firstName.current?.value ?? '',
      lastName: lastName.current?.value ?? '',
      // Keyboards put a blank behind what they suggest.
      email: email.current?.value.trim() ?? '',
      phoneNumber: phoneNumber.current?.value ?? '',
    };
    // All four fields are checked together here, including those never touched. A failed check
    // leaves the page open and tells the opener nothing.
    if (!form.validate(typed)) return;
    args.onChanged({ ...typed, phoneCode, country });
    close();
  };

  const fields = (
    <div className="column16">
      <AppTextField
        ref={firstName}
        label={text('firstNameFieldTitle')}
        initialText={contactInfo.firstName}
        autoComplete="given-name"
        errorText={errorOf('firstName')}
        onChanged={check('firstName')}
      />
      <AppTextField
        ref={lastName}
        label={text('lastNameFieldTitle')}
        initialText={contactInfo.lastName}
        autoComplete="family-name"
        errorText={errorOf('lastName')}
        onChanged={check('lastName')}
      />
      <AppTextField
        ref={email}
        label={text('commonEmail')}
        initialText={contactInfo.email}
        keyboardType="email"
        autoComplete="email"
        errorText={errorOf('email')}
        onChanged={check('email')}
      />
      <PhoneCodeSelector
        ref={phoneNumber}
        numberLabel={text('phoneNumberTitle')}
        phoneCode={phoneCode}
        onCodeTap={changePhoneCode}
        initialText={contactInfo.phoneNumber}
        errorText={errorOf('phoneNumber')}
        onChanged={check('phoneNumber')}
      />
    </div>
  );
  return (
    <BrandScaffold
      title={text('contactDetails')}
      showCloseButton
      scrollBody={fields}
      bottomPanel={<BottomActionPanel primaryText={text('update')} onPrimary={update} />}
    />
  );
}
