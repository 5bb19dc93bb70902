import {
  addMonths,
  clamp,
  differenceInCalendarMonths,
  eachDayOfInterval,
  eachMonthOfInterval,
  endOfMonth,
  isSameDay,
  max,
  min,
  startOfMonth,
} from 'date-fns';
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
  const { text, capital, formatDate } = useTexts();
  const months = eachMonthOfInterval(range);
  const days = eachDayOfInterval({
    start: max([range.start, startOfMonth(date)]),
    end: min([range.end, endOfMonth(date)]),
  });
  return (
    <div className={css.wheels}>
      <Wheel
        label={capital(text('day'))}
        options={days.map(day => formatDate(day, 'd'))}
        selected={days.findIndex(day => isSameDay(day, date))}
        onSelected={index => onChanged(days[index] ?? date)}
      />
      <Wheel
        label={capital(text('months'))}
        options={months.map(month => formatDate(month, 'LLLL yyyy'))}
        selected={differenceInCalendarMonths(date, range.start)}
        onSelected={index => {
          const moved = addMonths(date, index - differenceInCalendarMonths(date, range.start));
          onChanged(clamp(moved, range));
        }}
      />
    </div>
  );
}
