/*
 * Joins the picker of an expiry day with the box that asks for a reminder. Both edits build a new
 * Expiry and pass through one function, which asks for calendar access before the parent is told.
 * The field keeps no state of its own.
 */
import { formatISO } from 'date-fns';
import { calendarDay } from '#core/calendarDay.ts';
import { formatDay } from '#l10n/formatDay.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';
import { pickExpiryDate } from './pickExpiryDate.tsx';
import { type Expiry, lacksDay } from './VehicleDetailsFormCubit.ts';

interface ExpiryDateReminderFieldProps {
  title: string;
  reminderLabel: string;
  expiry: Expiry;
  /**
   * Called once the calendar permission is settled. If it is refused, the reminder arrives as
   * false while the day is kept.
   */
  onChanged: (expiry: Expiry) => void;
}

/** The day on which a paper runs out, and whether to remind of it. */
export function ExpiryDateReminderField({ title, reminderLabel, expiry, onChanged }: ExpiryDateReminderFieldProps) {
  const { text, locale } = useTexts();
  // Reminders go into the device's calendar.
  const change = async (changed: Expiry) =>
    onChanged({ ...changed, isReminderWanted: changed.isReminderWanted && (await ensureCalendarPermission()) });
  const pickDate = async () => {
    const date = await pickExpiryDate(title, calendarDay(expiry.day));
    // Leaving the picker without a date changes nothing. A chosen one is stored without its time,
    // as in "2027-03-07", and if a reminder is already wanted, the permission is checked again.
    if (date) await change({ ...expiry, day: formatISO(date, { representation: 'date' }) });
  };
  return (
    <div className="column12">
      <PickerField
        label={title}
        text={formatDay(expiry.day)}
        icon="assets/images/date_picker_icon.svg"
        errorText={lacksDay(expiry) ? text('msgDateSelectionEmpty', title.toLocaleLowerCase(locale)) : null}
        onTap={pickDate}
      />
      <CheckBoxRow
        label={reminderLabel}
        isChecked={expiry.isReminderWanted}
        onChanged={isReminderWanted => void change({ ...expiry, isReminderWanted })}
      />
    </div>
  );
}
