/*
 * Wraps a count badge in a button: `label` and `onTap` stay here, while the rest goes on to the
 * badge.
 */
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { CountBadge } from './CountBadge.tsx';
import css from './CountButton.module.css';

interface CountButtonProps {
  count: number;
  icon: AssetPath;
  /**
   * Text inside the button, which gives the bare number its meaning.
   */
  label: string;
  onTap: () => void;
}

/** Leads from a page's title to what it counts. */
export const CountButton = ({ label, onTap, ...badge }: CountButtonProps) => (
  <PlainButton className={css.button} onTap={onTap}>
    <span className={css.name}>{label}</span>
    <CountBadge {...badge} />
  </PlainButton>
);
