import { useTexts } from '#l10n/useTexts.ts';
import css from './UnreadDot.module.css';

/** Marks a message, a news item or an offer that the user has not opened yet. */
export function UnreadDot() {
  const { text } = useTexts();
  return <span role="img" aria-label={text('labelUnreadTranslated')} className={css.dot} />;
}
