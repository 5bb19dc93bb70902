/*
 * Draws the second step: the vehicle, its plate number and mileage, a card for each service entry
 * and the valuation card. What is typed goes to the bloc with each change, and error keys come
 * back from its state to be translated here. Changing the vehicle is the one action with a course
 * of its own: picker, then perhaps a confirmation, then the event.
 */
import { showVehiclePicker } from '#blocks/vehicles/VehiclePickerSheet.tsx';
import { bookingEligibleVehicles } from '#blocks/vehicles/vehicleFilters.ts';
import { modelAndYear } from '#blocks/vehicles/vehicleTitles.ts';
import { digitsInputFilter } from '#core/textFilters.ts';
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { AppTextField } from '#ui/controls/fields/AppTextField.tsx';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import type { BookAServiceBloc } from './BookAServiceBloc.ts';
import css from './BookingSteps.module.css';
import { ServiceTypeCard } from './ServiceTypeCard.tsx';
import { VehicleValuationCard } from './VehicleValuationCard.tsx';

/** Which vehicle is brought, and what is to be done to it. */
export function ServiceRepairStep({ booking }: { booking: BookAServiceBloc }) {
  const { text } = useTexts();
  const { plate, mileage, errors, serviceEntries } = useHolder(booking);
  // Mileage stays text in the state. Its limit of 12 characters keeps the largest entry,
  // 999999999999, well within what a JavaScript number holds exactly, which matters when the
  // summary converts it.
  return (
    <div className={css.step}>
      <VehicleField booking={booking} />
      <AppTextField
        label={text('plateNumberFieldTitle')}
        initialText={plate}
        errorText={errors.plate && text(errors.plate)}
        capitalization="characters"
        autoComplete="off"
        onChanged={typed => booking.add({ type: 'ChangePlateNumber', plate: typed })}
      />
      <AppTextField
        label={text('mileage')}
        initialText={mileage}
        errorText={errors.mileage && text(errors.mileage)}
        keyboardType="number"
        inputFilters={[digitsInputFilter]}
        inputAction="done"
        maxLength={12}
        suffix={<Unit />}
        onChanged={typed => booking.add({ type: 'ChangeMileage', mileage: typed })}
      />
      {serviceEntries.map(entry => (
        <ServiceTypeCard key={entry.serviceType.key} entry={entry} booking={booking} />
      ))}
      <VehicleValuationCard booking={booking} />
    </div>
  );
}

function Unit() {
  const { text, upper } = useTexts();
  return <span className={css.unit}>{upper(text('km'))}</span>;
}

function VehicleField({ booking }: { booking: BookAServiceBloc }) {
  const { text, upper } = useTexts();
  const { vehicle, plate } = useHolder(booking);
  // Pending cars are let in on purpose by includePending, and the list follows the user's cars as
  // they change.
  const vehicles = useHolder(get(UserDataCubit), ({ user }) =>
    bookingEligibleVehicles(user.cars, { includePending: true }),
  );
  const choose = async () => {
    const chosen = await showVehiclePicker({ vehicles, selected: vehicle, title: text('selectACar') });
    // Picking nothing, or the vehicle already in use, ends here, so the bloc hears only of real
    // changes.
    if (!chosen || chosen.id === vehicle?.id) return;
    // The question is put only when a plate number is already filled in. With an empty plate the
    // first operand is true and the dialog is never opened.
    const isSure =
      !plate ||
      (await showConfirmationDialog({
        title: upper(text('bookAServiceChangeVehicleConfirmationTitle')),
        message: text('bookAServiceChangeVehicleConfirmationMessage'),
      }));
    if (isSure) booking.add({ type: 'ApplyVehicleChange', vehicle: chosen });
  };
  // The field can be tapped only if there is something else to pick. A single car that is already
  // chosen gives false; the same car with none chosen yet gives true.
  const hasOthers = vehicles.some(({ id }) => id !== vehicle?.id);
  return (
    <PickerField
      label={text('bookAServiceModelYearTitle')}
      text={vehicle ? upper(modelAndYear(vehicle)) : ''}
      onTap={hasOthers ? () => void choose() : undefined}
    />
  );
}
