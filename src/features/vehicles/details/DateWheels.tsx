/*
 * Lets a day be chosen by one wheel for the day and one for month and year. Both lists are cut to
 * the range, and the date itself belongs to the parent, which hears of each turn through
 * onChanged.
 */
import {
  clamp,
  differenceInCalendarMonths,
  eachDayOfInterval,
  eachMonthOfInterval,
  endOfMonth,
  getDaysInMonth,
  isSameDay,
  max,
  min,
  setDate,
  startOfMonth,
} from 'date-fns';
import { useRef } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { Wheel } from '#ui/controls/fields/Wheel.tsx';
import css from './DateWheels.module.css';

interface DateWheelsProps {
  /** Of whole days, the last one included. */
  range: { start: Date; end: Date };
  date: Date;
  onChanged: (date: Date) => void;
}

/** Chooses a day by two wheels, which hold nothing that lies outside the range. */
export function DateWheels({ range, date, onChanged }: DateWheelsProps) {
  const { spoken, formatDate } = useTexts();
  const months = eachMonthOfInterval(range);
  // Turned past a shorter month, the wheels come back to it.
  const chosenDay = useRef(date.getDate());
  // Only the days of the shown month that lie in the range. For a range from 10 March to 5 May,
  // March offers 10 to 31 and May offers 1 to 5.
  const days = eachDayOfInterval({
    start: max([range.start, startOfMonth(date)]),
    end: min([range.end, endOfMonth(date)]),
  });
  return (
    <div className={css.wheels}>
      <Wheel
        label={spoken('day')}
        options={days.map(day => formatDate(day, 'd'))}
        selected={days.findIndex(day => isSameDay(day, date))}
        onSelected={index => {
          const chosen = days[index] ?? date;
          // Only this wheel changes the remembered day; a turn of the months leaves it alone.
          chosenDay.current = chosen.getDate();
          onChanged(chosen);
        }}
      />
      <Wheel
        label={spoken('month')}
        options={months.map(month => formatDate(month, 'LLLL yyyy'))}
        selected={differenceInCalendarMonths(date, range.start)}
        onSelected={index => {
          const month = months[index] ?? date;
          // With 31 remembered, February 2027 gives 28 and March gives 31 again. The clamp then
          // keeps the result in the range, so where that ends on 5 May, turning to May gives 5
          // May.
          onChanged(clamp(setDate(month, Math.min(chosenDay.current, getDaysInMonth(month))), range));
        }}
      />
    </div>
  );
}
