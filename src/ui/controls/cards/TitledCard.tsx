import type { ReactNode } from 'react';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { type SectionHeaderProps, TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { DividerLine } from './DividerLine.tsx';
import { RoundedBox } from './RoundedBox.tsx';
import css from './TitledCard.module.css';

interface TitledCardProps extends SectionHeaderProps {
  children?: ReactNode;
  /** Above the title. */
  icon?: AssetPath;
  /** Label of the button below the content. */
  action?: string;
  onAction?: () => void;
  /** At the end of the button's row. */
  status?: ReactNode;
  /** Below the content, in place of button and status. */
  footer?: ReactNode;
  className?: string;
}

/** The content card of the booking, vehicle, service and store screens. */
export function TitledCard({ icon, action, onAction, status, footer, className, ...section }: TitledCardProps) {
  const actionRow = (action || status) && (
    <div className={css.actionRow}>
      {action && (
        <div className={css.action}>
          <PrimaryButton label={action} height={32} onPressed={onAction} />
        </div>
      )}
      <div className={css.status}>{status}</div>
    </div>
  );
  const bottom = footer ?? actionRow;
  return (
    <RoundedBox padded className={`${css.card} ${className ?? ''}`}>
      {icon && <Icon path={icon} color="var(--brand-dark)" />}
      <TitledSection {...section} />
      {bottom && <DividerLine />}
      {bottom}
    </RoundedBox>
  );
}
