import { addDays, clamp, startOfToday } from 'date-fns';
import { useState } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { useCloseModal, useModalTitleId } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { DateWheels } from './DateWheels.tsx';
import css from './pickExpiryDate.module.css';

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
  const { text, upper } = useTexts();
  const close = useCloseModal();
  const titleId = useModalTitleId();
  const [date, setDate] = useState(initial);
  return (
    <div className={css.sheet}>
      <div className={css.actions}>
        <PlainButton onTap={() => close()}>{upper(text('cancel'))}</PlainButton>
        <PlainButton onTap={() => close(date)}>{upper(text('btnDone'))}</PlainButton>
      </div>
      <DividerLine />
      <h2 id={titleId} className={css.title}>
        {title}
      </h2>
      <DateWheels range={range} date={date} onChanged={setDate} />
    </div>
  );
}
