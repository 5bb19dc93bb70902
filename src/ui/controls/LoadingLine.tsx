import { useTexts } from '#l10n/useTexts.ts';
import css from './LoadingLine.module.css';

/** Says that an outside page is loading. It lies above the box that holds it: on phones, the page covers all within. */
export function LoadingLine() {
  const { spoken } = useTexts();
  return <span className={css.line} role="progressbar" aria-label={spoken('loading')} />;
}
