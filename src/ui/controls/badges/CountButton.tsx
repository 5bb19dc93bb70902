import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { CountBadge } from './CountBadge.tsx';
import css from './CountButton.module.css';

interface CountButtonProps {
  count: number;
  icon: AssetPath;
  label: string;
  onTap: () => void;
  isDisabled?: boolean;
}

/** Leads from a page's title to what it counts. */
export const CountButton = ({ label, onTap, isDisabled, ...badge }: CountButtonProps) => (
  <PlainButton className={css.button} disabled={isDisabled} onTap={onTap}>
    <span className={css.name}>{label}</span>
    <CountBadge {...badge} />
  </PlainButton>
);
