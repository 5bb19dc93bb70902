import { useTexts } from '#l10n/useTexts.ts';
import css from './AvailabilityNote.module.css';

export function AvailabilityNote() {
  const { text } = useTexts();
  return (
    <p className={css.note}>
      <span className={css.mark}>*</span> {text('bookAServiceDateTimeNote')}
    </p>
  );
}
