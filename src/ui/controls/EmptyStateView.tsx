import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './EmptyStateView.module.css';

interface EmptyStateViewProps {
  message: string;
  icon?: AssetPath;
  /** Given when it could not be loaded. */
  onTryAgain?: () => void;
}

/** Stands for a list that has nothing to show. */
export function EmptyStateView({ message, icon, onTryAgain }: EmptyStateViewProps) {
  const { text } = useTexts();
  return (
    <div className={css.view}>
      {icon && <Icon path={icon} color="var(--muted)" className={css.icon} />}
      <BidiText as="p">{message}</BidiText>
      {onTryAgain && <SecondaryButton label={text('tryAgain')} onPressed={onTryAgain} />}
    </div>
  );
}
