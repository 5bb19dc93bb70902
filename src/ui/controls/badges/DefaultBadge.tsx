import { useTexts } from '#l10n/useTexts.ts';
import css from './DefaultBadge.module.css';

interface DefaultBadgeProps {
  /** "Default" unless given. */
  label?: string;
  color?: string;
  textColor?: string;
}

/** A small round tag, such as that of the address that is used unless another is chosen. */
export function DefaultBadge({ label, color, textColor }: DefaultBadgeProps) {
  const { text } = useTexts();
  return (
    <span className={css.badge} style={{ background: color, color: textColor }}>
      {label ?? text('defaultLabel')}
    </span>
  );
}
