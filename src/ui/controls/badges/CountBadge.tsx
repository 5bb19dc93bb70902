import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './CountBadge.module.css';

interface CountBadgeProps {
  count: number;
  icon: AssetPath;
  color?: string;
}

/** An icon that counts, such as that of the basket. The button around it says what it means. */
export const CountBadge = ({ count, icon, color = 'var(--brand-dark)' }: CountBadgeProps) => (
  <span className={css.badge} style={{ color }}>
    <Icon path={icon} />
    {count > 0 && (
      <span className={css.counter}>
        <span className={css.number}>{count < 10 ? count : '9+'}</span>
      </span>
    )}
  </span>
);
