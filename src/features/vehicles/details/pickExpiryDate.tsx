import { addDays, clamp, startOfToday } from 'date-fns';
import { useState } from 'react';
import { WheelSheet } from '#ui/controls/fields/WheelSheet.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { DateWheels } from './DateWheels.tsx';

const longestValidity = 398;

/** Lets the user choose the day on which a paper runs out. Answers it, or nothing when he gives up. */
export function pickExpiryDate(title: string, current: Date | null): Promise<Date | undefined> {
  const today = startOfToday();
  const range = { start: addDays(today, 1), end: addDays(today, longestValidity) };
  // A paper that has run out already has a date before the range.
  return showAdaptiveModal<Date>(
    <ExpiryDateSheet title={title} range={range} initial={clamp(current ?? range.start, range)} />,
  );
}

interface ExpiryDateSheetProps {
  title: string;
  range: { start: Date; end: Date };
  initial: Date;
}

function ExpiryDateSheet({ title, range, initial }: ExpiryDateSheetProps) {
  const close = useCloseModal();
  const [date, setDate] = useState(initial);
  return (
    <WheelSheet title={title} onCancel={() => close()} onDone={() => close(date)}>
      <DateWheels range={range} date={date} onChanged={setDate} />
    </WheelSheet>
  );
}
