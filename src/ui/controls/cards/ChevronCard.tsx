import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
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
    <span className={css.label}>{label}</span>
    {value === undefined ? (
      <Icon path="assets/images/icon_right_black.svg" size={18} color="var(--brand-dark)" mirrorInRtl />
    ) : (
      <span className={css.value}>{value}</span>
    )}
  </RoundedBox>
);
