/*
 * Shows a wait of unknown length, so the progressbar carries no value.
 */
import { useTexts } from '#l10n/useTexts.ts';
import css from './Spinner.module.css';

export function Spinner() {
  const { spoken } = useTexts();
  return <span className={css.spinner} role="progressbar" aria-label={spoken('loading')} />;
}
