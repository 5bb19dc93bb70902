import { useTexts } from '#l10n/useTexts.ts';
import css from './PillButton.module.css';
import { PlainButton } from './PlainButton.tsx';

interface PillButtonProps {
  label: string;
  onPressed?: () => void;
}

/** The small filled button below a text, which leads on from it. */
export function PillButton({ label, onPressed }: PillButtonProps) {
  const { capital } = useTexts();
  return (
    <PlainButton className={css.button} onTap={onPressed}>
      {capital(label)}
    </PlainButton>
  );
}
