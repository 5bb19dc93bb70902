import { useTexts } from '#l10n/useTexts.ts';
import { CheckBoxRow } from '#ui/controls/fields/CheckBoxRow.tsx';
import { PickerField } from '#ui/controls/fields/PickerField.tsx';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';
import css from './ExpiryDateReminderField.module.css';
import { pickExpiryDate } from './pickExpiryDate.tsx';
import { type Expiry, lacksDate } from './VehicleDetailsFormCubit.ts';

interface ExpiryDateReminderFieldProps {
  title: string;
  reminderLabel: string;
  expiry: Expiry;
  onChanged: (expiry: Expiry) => void;
}

/** The day on which a paper runs out, and whether to remind of it. */
export function ExpiryDateReminderField({ title, reminderLabel, expiry, onChanged }: ExpiryDateReminderFieldProps) {
  const { text, locale, formatDate } = useTexts();
  // Reminders go into the device's calendar.
  const change = async (changed: Expiry) =>
    onChanged({ ...changed, isReminderWanted: changed.isReminderWanted && (await ensureCalendarPermission()) });
  const pickDate = async () => {
    const date = await pickExpiryDate(title, expiry.date);
    if (date) await change({ ...expiry, date });
  };
  return (
    <div className={css.field}>
      <PickerField
        label={title}
        text={expiry.date ? formatDate(expiry.date, 'dd MMM yyyy') : ''}
        icon="assets/images/date_picker_icon.svg"
        errorText={lacksDate(expiry) ? text('msgDateSelectionEmpty', title.toLocaleLowerCase(locale)) : null}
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
