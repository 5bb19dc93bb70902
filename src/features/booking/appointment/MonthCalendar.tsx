/*
 * Draws one month as a grid of day buttons and turns the page by header buttons, swipes or arrow
 * keys. Days travel as yyyy-MM-dd strings, so they can be compared, sorted and looked up as text,
 * and become dates for drawing and arithmetic. The month on show and the focused day are kept
 * here, while the picked day belongs to the caller and changes through onPicked. The arrow keys
 * first show the month of their goal and then move the focus.
 */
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
import { type FocusEvent, type KeyboardEvent, type TouchEvent, useLayoutEffect, useRef, useState } from 'react';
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
  // With no days on offer the pages run from this month to the one 365 days ahead, though no day
  // in them can be tapped.
  const lastDay = calendarDay(days.at(-1) ?? null) ?? addDays(today, 365);
  // Read once, when the calendar is first drawn. A day picked later doesn't turn the page by
  // itself.
  const [month, setMonth] = useState(() => startOfMonth(calendarDay(picked) ?? firstMonth));
  const hasPrevious = month > firstMonth;
  const hasNext = endOfMonth(month) < lastDay;
  const turn = (months: 1 | -1) => {
    // Swipes come here too and have no disabled button to stop them, so the limits are checked
    // again.
    if (months > 0 ? hasNext : hasPrevious) setMonth(addMonths(month, months));
  };

  const { focused, ...keys } = useArrowKeys(days, day => setMonth(startOfMonth(day)));
  // The prefix is enough: 2027-01-12 belongs to the month on show if that is 2027-01.
  const isInSight = (day: string | null) => day?.startsWith(format(month, 'yyyy-MM'));
  // The one that the Tab key reaches.
  const entry = [focused, picked, ...days].find(isInSight);

  // Whole weeks, so that every date falls into its column. The first seven also give the names of
  // the weekdays.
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
      <div className={css.days} {...keys}>
        {weeks.slice(0, 7).map(day => (
          <span key={day.getDay()} className={css.weekDay} aria-hidden>
            {formatDate(day, 'E')}
          </span>
        ))}
        {weeks.map(date => {
          // The same form as in the days on offer. It is also the value of the button, by which
          // useArrowKeys finds it.
          const day = format(date, 'yyyy-MM-dd');
          // Days of the neighbouring months leave an empty cell, which keeps the columns in line.
          return isSameMonth(date, month) ? (
            <PlainButton
              key={day}
              value={day}
              tabIndex={day === entry ? 0 : -1}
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

/** Lead from one day on offer to the next, or down and up by a week at least. */
function useArrowKeys(days: readonly string[], show: (day: Date) => void) {
  const [focused, setFocused] = useState<string | null>(null);
  const ref = useRef<HTMLDivElement>(null);
  // It may be in another month, which is drawn by now.
  useLayoutEffect(() => {
    // Runs after the new month has been drawn but before the browser paints, so the button of a
    // day in another month can already be found.
    if (focused) ref.current?.querySelector<HTMLElement>(`[value="${focused}"]`)?.focus();
  }, [focused]);
  return {
    focused,
    ref,
    onFocus: ({ target }: FocusEvent) => setFocused((target as HTMLButtonElement).value),
    onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
      // In a script that runs from right to left, the right arrow leads to the day before.
      const forward = getComputedStyle(event.currentTarget).direction === 'ltr' ? 1 : -1;
      const by = { ArrowRight: forward, ArrowLeft: -forward, ArrowDown: 7, ArrowUp: -7 }[event.key];
      const from = calendarDay(focused);
      // Other keys, and a press before a day had the focus, keep what the browser does with them.
      if (!by || !from) return;
      event.preventDefault();
      const goal = format(addDays(from, by), 'yyyy-MM-dd');
      // Days that can't be picked are skipped. With the 12th and the 20th on offer, the down arrow
      // on the 12th aims at the 19th and lands on the 20th. Beyond the last or first day nothing
      // is found and the focus stays.
      const next = by > 0 ? days.find(day => day >= goal) : days.findLast(day => day <= goal);
      const nextDay = calendarDay(next ?? null);
      if (!next || !nextDay) return;
      show(nextDay);
      setFocused(next);
    },
  };
}

/**
 * In CSS pixels, sideways. A shorter way counts as a tap.
 */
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
      // A finger that moves more up or down than sideways is scrolling the page.
      if (Math.abs(x) < farEnough || Math.abs(x) < Math.abs(y)) return;
      // Reading from left to right, a move to the left (x below 0) goes forward; from right to
      // left both sides of the comparison turn round, and a move to the right does.
      const isForward = x < 0 === (getComputedStyle(currentTarget).direction === 'ltr');
      turn(isForward ? 1 : -1);
    },
  };
}
