/*
 * Draws a single paragraph: a star in its own style, then the translated note.
 */
import { useTexts } from '#l10n/useTexts.ts';
import css from './AvailabilityNote.module.css';

export function AvailabilityNote() {
  const { text } = useTexts();
  return (
    <p className="text12">
      <span className={css.mark}>*</span> {text('bookAServiceDateTimeNote')}
    </p>
  );
}
