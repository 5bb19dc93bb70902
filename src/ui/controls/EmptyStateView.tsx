/*
 * Centres on one message, with an optional muted icon above it in the markup; it holds no state
 * and offers no action.
 */
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './EmptyStateView.module.css';

interface EmptyStateViewProps {
  message: string;
  /**
   * Without it, the message stands alone.
   */
  icon?: AssetPath;
}

/** Stands for a list that has nothing to show. */
export function EmptyStateView({ message, icon }: EmptyStateViewProps) {
  return (
    <div className={css.view}>
      {icon && <Icon path={icon} color="var(--muted)" className={css.icon} />}
      <BidiText as="p">{message}</BidiText>
    </div>
  );
}
