/*
 * Draws a menu entry as a RoundedBox that is one single button: an optional icon, the label, and
 * at the end either a chevron or a value. Only undefined brings the chevron, so an empty value
 * leaves the end blank. The chevron is mirrored for right-to-left languages.
 */
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import css from './ChevronCard.module.css';
import { RoundedBox } from './RoundedBox.tsx';

interface ChevronCardProps {
  label: string;
  onTap: () => void;
  icon?: AssetPath;
  /** Stands at the end, in place of the chevron. */
  value?: string;
}

/** A menu entry on a card of its own. */
export const ChevronCard = ({ label, onTap, icon, value }: ChevronCardProps) => (
  <RoundedBox onTap={onTap} className={css.card}>
    {icon && <Icon path={icon} className={css.icon} />}
    <LineFittedText text={label} autoLines className={css.label} />
    {value === undefined ? (
      <Icon path="assets/images/icon_right_black.svg" size={18} color="var(--brand-dark)" mirrorInRtl />
    ) : (
      <BidiText className={css.value}>{value}</BidiText>
    )}
  </RoundedBox>
);
