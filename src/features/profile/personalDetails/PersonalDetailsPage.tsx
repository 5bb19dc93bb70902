/*
 * Edits the name, the country and the interests on one page and saves them together. The form
 * holder keeps the country and the errors, the edit holder keeps the interests and the state of
 * the save, and the typed names stay in the input elements until they are read. Saving runs the
 * form's check first, then sends one event, and the page closes when the edit holder reports
 * success.
 */
import { useRef } from 'react';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { InterestPickerEntryType, RequestStatus } from '#data/models/enumerations.ts';
import { type ContactField, FormValidator } from '#features/profile/FormValidator.ts';
import { InterestFields, loadInterests } from '#features/profile/interests/InterestFields.tsx';
import { type InterestsEditBloc, newInterestsEdit } from '#features/profile/interests/InterestsEditBloc.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';

export default page('/personalDetail', {
  // The form starts with the country of the profile, so a user who leaves the picker alone keeps
  // it.
  holders: () => ({
    form: new FormValidator(get(LocationDataCubit).profileCountry),
    edit: newInterestsEdit(),
  }),
  start: ({ edit }) => {
    loadInterests(edit);
    get(AnalyticsService).executeEvent('editPersonalInfoScreenViewed');
  },
  view: PersonalDetailsPage,
});

/** Changes the user's name, country and interests. */
function PersonalDetailsPage({ form, edit }: { form: FormValidator; edit: InterestsEditBloc }) {
  const { text } = useTexts();
  const close = useClosePage();
  const { errors, country } = useHolder(form);
  const { saveStatus } = useHolder(edit);
  // Read without subscribing, as the user is needed just for the initial texts of the two name
  // fields.
  const { user } = get(UserDataCubit).state;
  // The inputs are not controlled by React state, so these refs are how save gets at what was
  // typed.
  const firstName = useRef<HTMLInputElement>(null);
  const lastName = useRef<HTMLInputElement>(null);
  // Closing hangs on isSaved and not on the end of the request, so a failed save leaves the page
  // open with what was typed.
  useHolderListener(edit, ({ isSaved }) => isSaved && close());

  const errorOf = (field: ContactField) => errors[field] && text(errors[field]);
  // The picker page gives its result back through form.selectCountry, which it gets as a bare
  // function. A null id tells it that nothing is selected yet.
  const chooseCountry = () =>
    get(NavigationService).pushRoute('/countryListSelectionPage', {
      selectedCountryId: country?.id ?? null,
      onSelected: form.selectCountry,
    });
  // Both names are checked together here, whereas typing checks just the field being edited. An
  // untouched empty field is therefore first looked at on saving. The names are trimmed before the
  // check, so spaces alone count as empty.
  const save = () => {
    const names = { firstName: firstName.current?.value.trim() ?? '', lastName: lastName.current?.value.trim() ?? '' };
    if (!form.validate(names)) return;
    // Without a country the key is absent altogether, rather than sent as null or undefined. "
    // Sara " and "Ali" with no country give first_name "Sara" and last_name "Ali" and nothing
    // more.
    const details = {
      first_name: names.firstName,
      last_name: names.lastName,
      ...(country && { country_id: country.id }),
    };
    // The name and country travel inside the event that saves the interests, so one saveStatus
    // covers them all.
    edit.add({ type: 'SaveInterests', details });
  };
  return (
    <BrandScaffold
      title={text('personalDetailsTitle')}
      showCloseButton
      isLoading={saveStatus === RequestStatus.requesting}
      scrollBody={
        <div className="column16">
          <AppTextField
            ref={firstName}
            label={text('firstNameFieldTitle')}
            initialText={user.first_name.trim()}
            autoComplete="given-name"
            errorText={errorOf('firstName')}
            onChanged={typed => void form.validate({ firstName: typed })}
          />
          <AppTextField
            ref={lastName}
            label={text('lastNameFieldTitle')}
            initialText={user.last_name.trim()}
            autoComplete="family-name"
            inputAction="done"
            errorText={errorOf('lastName')}
            onChanged={typed => void form.validate({ lastName: typed })}
          />
          <PickerField
            label={text('country')}
            text={country?.name ?? ''}
            icon="assets/images/icon_right_black.svg"
            onTap={() => void chooseCountry()}
          />
          <InterestFields edit={edit} entryType={InterestPickerEntryType.personalDetails} />
        </div>
      }
      bottomPanel={<BottomActionPanel primaryText={text('btnSave')} onPrimary={save} />}
    />
  );
}
