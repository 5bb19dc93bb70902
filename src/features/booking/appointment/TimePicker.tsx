/*
 * Draws what the appointment knows of the picked day's times: a failure with another try, a
 * skeleton while they are on their way, or one half of the day as a list of buttons. It keeps no
 * choice of its own. Taps go to the appointment, and its new state comes back through useHolder. A
 * tapped time is just marked until the select button confirms it.
 */
import { useEffect, useRef } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { TimePeriodEnum } from '#data/models/enumerations.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { FilledButton, SecondaryButton } from '#ui/controls/Buttons.tsx';
import { ChoiceChipBar } from '#ui/controls/fields/ChoiceChipBar.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { SkeletonTileRow, SkeletonTileWrap } from '#ui/controls/SkeletonTiles.tsx';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import type { AppointmentCubit } from './AppointmentCubit.ts';
import css from './TimePicker.module.css';
import { timeRangeStart } from './timePeriods.ts';

/** The times of the picked day. Those that are taken can be seen, but not picked. */
export function TimePicker({ appointment }: { appointment: AppointmentCubit }) {
  const { text } = useTexts();
  const { slots, slotsFault, periods, period, picked } = useHolder(appointment);
  const times = useRef<HTMLDivElement>(null);
  // A failure counts as well, since its message and its button have to be brought into sight too.
  // The skeleton carries no ref and is not scrolled to.
  const areLoaded = slots !== null || slotsFault !== null;
  // They lie below a whole month.
  useEffect(() => {
    if (areLoaded) times.current?.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
  }, [areLoaded]);
  const { day } = picked;
  // Picking the same day again asks for its times anew.
  if (slotsFault && day) {
    return (
      <div ref={times} className={css.times}>
        <LoadFailure message={slotsFault} onTryAgain={() => void appointment.pickDay(day)} />
      </div>
    );
  }
  if (!slots || !periods) {
    return (
      <div className={css.times}>
        <SkeletonTileRow />
        <SkeletonTileWrap />
        <SkeletonTileRow />
      </div>
    );
  }
  return (
    <div ref={times} className={css.times}>
      <ChoiceChipBar
        options={Object.values(TimePeriodEnum).map(value => ({ value, label: text(value) }))}
        selected={period}
        onSelected={chosen => appointment.pickPeriod(chosen)}
      />
      <ul className={css.slots}>
        {periods[period].map(time => {
          // Slots are matched by their start, so a time without a free slot stays in the list but
          // is disabled. If two slots start together, the first is taken.
          const slot = slots.find(free => timeRangeStart(free) === time);
          return (
            <li key={time}>
              <PlainButton
                className={css.slot}
                aria-pressed={timeRangeStart(picked.slot) === time}
                disabled={!slot}
                onTap={() => slot && appointment.pickSlot(slot)}
              >
                {time}
              </PlainButton>
            </li>
          );
        })}
      </ul>
      <div className={css.actions}>
        <SecondaryButton label={text('cancel')} height={40} fitsContent onPressed={() => appointment.cancel()} />
        <FilledButton
          label={text('selectButtonText')}
          height={40}
          fitsContent
          enabled={picked.slot !== null}
          onPressed={() => appointment.confirm()}
        />
      </div>
    </div>
  );
}
