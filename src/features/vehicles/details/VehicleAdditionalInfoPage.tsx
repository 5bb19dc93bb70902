/*
 * Shows the form for a vehicle's name, plate, expiry dates, customer type and kind of purchase,
 * and saves it. Name and plate stay in their inputs and are read on saving, while the other values
 * live in the cubit and change through its methods. The plate is also checked as it is typed. A
 * save that succeeds emits the saved vehicle, upon which the page selects it and closes.
 */
import { useRef } from 'react';
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { customerTypeLabels, purchasedAsLabels, RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { ExpiryDateReminderField } from './ExpiryDateReminderField.tsx';
import { TwoOptionRadioGroup } from './TwoOptionRadioGroup.tsx';
import { VehicleDetailsFormCubit } from './VehicleDetailsFormCubit.ts';

interface VehicleAdditionalInfoPageProps {
  form: VehicleDetailsFormCubit;
  args: UserVehicle;
}

export default page('/additionalCarInfo', {
  // The form is built from the vehicle passed to the page, so its first values are those stored
  // there.
  holders: (vehicle: UserVehicle) => ({
    form: new VehicleDetailsFormCubit(vehicle, get(MyVehiclesRepository), get(UserDataCubit)),
  }),
  start: () => get(AnalyticsService).executeEvent('vehicleAdditionalInfosScreenViewed'),
  view: VehicleAdditionalInfoPage,
});

/** Where the user tells more of one of his vehicles and asks to be reminded of its papers. */
function VehicleAdditionalInfoPage({ form, args: vehicle }: VehicleAdditionalInfoPageProps) {
  const { text } = useTexts();
  const { plateValidation, registration, insurance, customerType, purchasedAs, status } = useHolder(form);
  // Refs rather than state, because the cubit does not hold what is typed into these two inputs.
  const name = useRef<HTMLInputElement>(null);
  const plate = useRef<HTMLInputElement>(null);
  const closePage = useClosePage();
  useHolderListener(form, ({ savedVehicle }) => {
    // Most emissions, such as a changed date or a failed save, carry no vehicle and must leave the
    // page open.
    if (!savedVehicle) return;
    // Passes on the vehicle as the save left it, not the one the page was opened with, which may
    // still have the old name and dates.
    get(MyVehiclesBloc).add({ type: 'SelectCarEvent', vehicle: savedVehicle });
    closePage();
  });
  // Reads the inputs at the moment of the tap. The cubit itself ignores the call while a fault is
  // shown or a save is running, so the button is not disabled here.
  const save = () => form.save(name.current?.value ?? '', plate.current?.value ?? '');

  // The plate's error appears only after typing, since checkPlate runs on a change and not for the
  // stored plate. A reminder without a day shows its own error inside the field.
  const fields = (
    <div className="column24">
      <AppTextField ref={name} label={text('vehicleName')} initialText={vehicle.name ?? ''} />
      <AppTextField
        ref={plate}
        label={text('plateNumberFieldTitle')}
        initialText={vehicle.plate ?? ''}
        inputAction="done"
        errorText={plateValidation && text(plateValidation)}
        onChanged={typed => form.checkPlate(typed)}
      />
      <ExpiryDateReminderField
        title={text('registrationExpirationDateFieldTitle')}
        reminderLabel={text('registrationRenewalReminderCheckBoxTitle')}
        expiry={registration}
        onChanged={changed => form.change({ registration: changed })}
      />
      <ExpiryDateReminderField
        title={text('insuranceExpirationDateFieldTitle')}
        reminderLabel={text('insuranceRenewalReminderCheckBoxTitle')}
        expiry={insurance}
        onChanged={changed => form.change({ insurance: changed })}
      />
      <DividerLine />
      <TwoOptionRadioGroup
        title={text('customerType')}
        labels={customerTypeLabels}
        value={customerType}
        onChanged={chosen => form.change({ customerType: chosen })}
      />
      <TwoOptionRadioGroup
        title={text('carPurchasedAsRadioButtonTitle')}
        labels={purchasedAsLabels}
        value={purchasedAs}
        onChanged={chosen => form.change({ purchasedAs: chosen })}
      />
    </div>
  );
  return (
    <BrandScaffold
      title={text('labelEnhanceExperience')}
      showCloseButton
      isLoading={status === RequestStatus.requesting}
      scrollBody={fields}
      bottomPanel={<BottomActionPanel onPrimary={save} />}
    />
  );
}
