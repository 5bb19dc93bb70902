/*
 * Holds elements of the form fields in their states: empty, filled, refused, read-only and
 * disabled. Most are built with fixed props and don't need a parent that remembers anything. Those
 * whose value comes from outside are wrapped in small components further down, which keep the
 * value and hand it back on each change. These have to stay function declarations, since the
 * elements are built while the module loads, before a const below them would have its value.
 */
import { useState } from 'react';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { ChassisNumberField } from '#ui/controls/fields/ChassisNumberField.tsx';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import { ChoiceChipBar } from '#ui/controls/fields/ChoiceChipBar.tsx';
import { CommentsBox } from '#ui/controls/fields/CommentsBox.tsx';
import { DateTimePickerField } from '#ui/controls/fields/DateTimePickerField.tsx';
import { ModelOfInterestField } from '#ui/controls/fields/ModelOfInterestField.tsx';
import { PasswordField } from '#ui/controls/fields/PasswordField.tsx';
import { PhoneCodeSelector } from '#ui/controls/fields/PhoneCodeSelector.tsx';
import { SelectionField } from '#ui/controls/fields/SelectionField.tsx';
import { SwitchedOptions } from '#ui/controls/fields/SwitchedOptions.tsx';
import { SwitchRow } from '#ui/controls/fields/SwitchRow.tsx';
import { TwoOptionSwitch } from '#ui/controls/fields/TwoOptionSwitch.tsx';
import { TermsConsentText } from '#ui/controls/forms/TermsConsentText.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { doNothing, longText } from '#ui/gallery/samples.ts';

/**
 * Only the second has a description, and it is the one selected in the field below, so the long
 * title and the long text are tried together.
 */
const levels = [
  { id: 1, title: 'Comfort' },
  { id: 2, title: 'Comfort with a replacement vehicle for three days', description: longText },
];

/**
 * An error is shown by handing in errorText; no field here is checked to get one. SelectionField
 * appears once with a choice made and once with no options at all. The Date counts its months from
 * zero, so the 2 is March, and its hours are those of the device's time zone.
 */
export const fields = {
  AppTextField: (
    <>
      <AppTextField label="EMAIL ADDRESS" keyboardType="email" />
      <AppTextField label="First name" initialText="Sara" />
      <AppTextField label="Last name" errorText="Please enter your last name" />
      <AppTextField label="Vehicle" initialText={longText} readOnly />
      <AppTextField label="Country" initialText="Oranth" isDisabled />
    </>
  ),
  PasswordField: <PasswordField label="Password" />,
  PhoneCodeSelector: (
    <>
      <PhoneCodeSelector phoneCode="971" onCodeTap={doNothing} />
      <PhoneCodeSelector phoneCode="971" initialText="501234567" errorText="Please enter your phone number" />
    </>
  ),
  ChassisNumberField: <ChassisNumberField onScanned={doNothing} />,
  'SelectionField, ModelOfInterestField, DateTimePickerField': (
    <>
      <SelectionField label="Coverage level" options={levels} selected={levels[1]} onSelected={doNothing} />
      <SelectionField label="Duration" options={[]} onSelected={doNothing} errorText="Please select a duration" />
      <ModelOfInterestField model={null} onSelected={doNothing} />
      <DateTimePickerField label="Preferred date & time" value={new Date(2026, 2, 3, 9, 30)} onTap={doNothing} />
    </>
  ),
  CommentsBox: <CommentsBox label="Additional information" />,
  'CheckBoxRow, SwitchRow, TwoOptionSwitch, ChoiceChipBar': <Choices />,
  SwitchedOptions: <Interests />,
  TermsConsentText: <Consent />,
};

function Choices() {
  // Shared by the check box and the switch, so tapping either turns both.
  const [isChecked, setChecked] = useState(true);
  const [answer, setAnswer] = useState('Yes');
  const [place, setPlace] = useState('Work');
  // The name is both value and label, so `place` holds just what is written on the chosen chip,
  // and 'Work' is chosen at first.
  const places = ['Home', 'Work', 'Another place'].map(name => ({ value: name, label: name }));
  return (
    <>
      <CheckBoxRow label="Remind me a month before" isChecked={isChecked} onChanged={setChecked} />
      <SwitchRow label="Remind me a month before" isOn={isChecked} onChanged={setChecked} />
      <TwoOptionSwitch options={['Yes', 'No']} value={answer} onChanged={setAnswer} />
      <ChoiceChipBar options={places} selected={place} onSelected={setPlace} />
    </>
  );
}

function Interests() {
  const [isPrivate, setPrivate] = useState(false);
  // Kept apart from isPrivate, so turning the switch on and off again brings back the same choice.
  const [chosen, setChosen] = useState('Golf');
  // Whether an option is selected is worked out from the one chosen name, so there is one at a
  // time: a tap on Travel stores 'Travel', and Golf no longer matches. This needs the id to be the
  // name, since the id is what onTap hands to setChosen.
  return (
    <SwitchedOptions
      switchLabel="I'd rather not say"
      isOn={isPrivate}
      onSwitched={setPrivate}
      options={['Golf', 'Travel'].map(name => ({ id: name, label: name, isSelected: name === chosen }))}
      onTap={setChosen}
    />
  );
}

function Consent() {
  const [isAccepted, setAccepted] = useState(false);
  // The error hangs on isAccepted alone, so it is there from the start, goes with the tick and
  // comes back when the tick is taken away. A tapped link only shows its type in a toast.
  return (
    <TermsConsentText
      isAccepted={isAccepted}
      onAcceptedChanged={setAccepted}
      onLink={type => showToastMessage(type)}
      errorText={isAccepted ? null : 'Please accept the terms and conditions'}
    />
  );
}
