import { useTexts } from '#l10n/useTexts.ts';
import css from './PillButton.module.css';

interface PillButtonProps {
  label: string;
  onPressed?: () => void;
}

/** The small filled button below a text, which leads on from it. */
export function PillButton({ label, onPressed }: PillButtonProps) {
  const { capital } = useTexts();
  return (
    <button type="button" className={css.button} onClick={onPressed}>
      {capital(label)}
    </button>
  );
}
