import type { ReactNode } from 'react';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { type SectionHeaderProps, TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { DividerLine } from './DividerLine.tsx';
import { RoundedBox } from './RoundedBox.tsx';
import css from './TitledCard.module.css';

interface TitledCardProps extends SectionHeaderProps {
  children?: ReactNode;
  /** Above the title. */
  icon?: AssetPath;
  /** An icon of the backend, in place of the packaged one. */
  iconUrl?: string | null;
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
export function TitledCard({ icon, iconUrl, className, ...props }: TitledCardProps) {
  const { action, onAction, status, footer, ...section } = props;
  const actionRow = (action || status) && (
    <div className={css.actionRow}>
      {action && <PrimaryButton label={action} height={32} fitsContent onPressed={onAction} />}
      <div className={css.status}>{status}</div>
    </div>
  );
  const packagedIcon = icon && <Icon path={icon} color="var(--brand-dark)" />;
  const bottom = footer ?? actionRow;
  return (
    <RoundedBox padded className={`${css.card} ${className ?? ''}`}>
      {iconUrl ? (
        <NetworkSvgImage
          url={iconUrl}
          fit="contain"
          color="var(--brand-dark)"
          placeholder={packagedIcon ?? false}
          className={css.icon}
        />
      ) : (
        packagedIcon
      )}
      <TitledSection {...section} />
      {bottom && <DividerLine />}
      {bottom}
    </RoundedBox>
  );
}
