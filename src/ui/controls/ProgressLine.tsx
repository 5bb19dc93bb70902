import { useTexts } from '#l10n/useTexts.ts';
import css from './ProgressLine.module.css';

/** How much of a long piece of work is done, from 0 to 1. */
export function ProgressLine({ value }: { value: number }) {
  const { spoken } = useTexts();
  return (
    <div className={css.progress}>
      <progress value={value} aria-label={spoken('loading')} />
      <span>{Math.round(value * 100)} %</span>
    </div>
  );
}
