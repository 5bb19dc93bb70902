import { useTexts } from '#l10n/useTexts.ts';
import css from './LoadingLine.module.css';

/** Says above the box in which it lies that an outside page is on its way, which on phones covers all within the box. */
export function LoadingLine() {
  const { spoken } = useTexts();
  return <span className={css.line} role="progressbar" aria-label={spoken('loading')} />;
}
