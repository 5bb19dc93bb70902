import { useEffect, useRef } from 'react';
import { appointmentMoment } from '#blocks/reminders/reminders.ts';
import { useHolder } from '#core/useHolder.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { DateTimePickerField } from '#ui/controls/fields/DateTimePickerField.tsx';
import type { AppointmentCubit } from './AppointmentCubit.ts';
import css from './AppointmentDateTimeField.module.css';
import { MonthCalendar } from './MonthCalendar.tsx';
import { TimePicker } from './TimePicker.tsx';

/** When the vehicle is to be brought. What is picked in the calendar below counts once it is confirmed. */
export function AppointmentDateTimeField({ appointment }: { appointment: AppointmentCubit }) {
  const { text } = useTexts();
  const { days, confirmed, picked, isCalendarOpen, fault } = useHolder(appointment);
  const { day, slot } = confirmed;
  const calendar = useRef<HTMLDivElement>(null);
  // It opens below its field, where the screen may end. Once it has closed, the field tells the time that was chosen.
  useEffect(() => {
    const opened = isCalendarOpen && calendar.current;
    if (!opened) return;
    const field = opened.parentElement;
    opened.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
    // At once: WebKit would glide to where the field was before, and a glide would undo the way to a field with a fault.
    return () => field?.scrollIntoView({ block: 'nearest' });
  }, [isCalendarOpen]);
  return (
    <DateTimePickerField
      label={text('preferredDateTime')}
      value={slot && appointmentMoment({ appointment_date: day, appointment_time: slot.timeSlot })}
      errorText={fault && text(fault)}
      onTap={() => void appointment.toggleCalendar()}
    >
      {isCalendarOpen && (
        <div ref={calendar} className={css.calendar}>
          <RoundedBox padded className={css.panel}>
            <MonthCalendar days={days} picked={picked.day} onPicked={picked => void appointment.pickDay(picked)} />
            {picked.day && <TimePicker appointment={appointment} />}
          </RoundedBox>
        </div>
      )}
    </DateTimePickerField>
  );
}
