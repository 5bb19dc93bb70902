import {
  addDays,
  addMonths,
  eachDayOfInterval,
  endOfMonth,
  endOfWeek,
  format,
  isSameMonth,
  startOfMonth,
  startOfWeek,
} from 'date-fns';
import { type TouchEvent, useRef, useState } from 'react';
import { calendarDay } from '#core/calendarDay.ts';
import { formatLongDay } from '#l10n/formatDateTime.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './MonthCalendar.module.css';

interface MonthCalendarProps {
  /** The only ones that can be picked, such as 2027-01-12, the earliest first. */
  days: readonly string[];
  picked: string | null;
  onPicked: (day: string) => void;
}

/** A month at a time, from that of the first day on offer to that of the last. */
export function MonthCalendar({ days, picked, onPicked }: MonthCalendarProps) {
  const { formatDate, spoken } = useTexts();
  const today = new Date();
  const firstMonth = startOfMonth(calendarDay(days[0] ?? null) ?? today);
  const lastDay = calendarDay(days.at(-1) ?? null) ?? addDays(today, 365);
  const [month, setMonth] = useState(() => startOfMonth(calendarDay(picked) ?? firstMonth));
  const hasPrevious = month > firstMonth;
  const hasNext = endOfMonth(month) < lastDay;
  const turn = (months: 1 | -1) => {
    if (months > 0 ? hasNext : hasPrevious) setMonth(addMonths(month, months));
  };

  const weeks = eachDayOfInterval({ start: startOfWeek(month), end: endOfWeek(endOfMonth(month)) });
  return (
    <div className={css.calendar} {...useSwipe(turn)}>
      <header className={css.header}>
        <IconButton
          icon="assets/images/icon_right_black.svg"
          label={spoken('previousMonth')}
          isDisabled={!hasPrevious}
          onTap={() => turn(-1)}
          mirrorInRtl
        />
        <h3 className={css.month} aria-live="polite">
          {formatDate(month, 'LLLL yyyy')}
        </h3>
        <IconButton
          icon="assets/images/icon_right_black.svg"
          label={spoken('nextMonth')}
          isDisabled={!hasNext}
          onTap={() => turn(1)}
          mirrorInRtl
        />
      </header>
      <div className={css.days}>
        {weeks.slice(0, 7).map(day => (
          <span key={day.getDay()} className={css.weekDay} aria-hidden>
            {formatDate(day, 'E')}
          </span>
        ))}
        {weeks.map(date => {
          const day = format(date, 'yyyy-MM-dd');
          return isSameMonth(date, month) ? (
            <PlainButton
              key={day}
              className={css.day}
              aria-label={formatLongDay(date)}
              aria-pressed={day === picked}
              disabled={!days.includes(day)}
              onTap={() => onPicked(day)}
            >
              {date.getDate()}
            </PlainButton>
          ) : (
            <span key={day} />
          );
        })}
      </div>
    </div>
  );
}

const farEnough = 40;

/** Turns the page by a finger, in the direction of reading. */
function useSwipe(turn: (pages: 1 | -1) => void) {
  const start = useRef<Touch | undefined>(undefined);
  return {
    onTouchStart: ({ nativeEvent }: TouchEvent) => {
      start.current = nativeEvent.touches[0];
    },
    onTouchEnd: ({ nativeEvent, currentTarget }: TouchEvent) => {
      const end = nativeEvent.changedTouches[0];
      if (!start.current || !end) return;
      const [x, y] = [end.clientX - start.current.clientX, end.clientY - start.current.clientY];
      if (Math.abs(x) < farEnough || Math.abs(x) < Math.abs(y)) return;
      const isForward = x < 0 === (getComputedStyle(currentTarget).direction === 'ltr');
      turn(isForward ? 1 : -1);
    },
  };
}
