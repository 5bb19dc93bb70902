import type { ReactNode } from 'react';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { DividerLine } from './DividerLine.tsx';
import { RoundedBox } from './RoundedBox.tsx';
import css from './TitledCard.module.css';

interface TitledCardProps {
  children?: ReactNode;
  title?: string;
  /** At the end of the title's row. */
  titleTrailing?: ReactNode;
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
export function TitledCard(props: TitledCardProps) {
  const { children, title, titleTrailing, icon, action, onAction, status, footer, className } = props;
  return (
    <RoundedBox padded className={`${css.card} ${className ?? ''}`}>
      {icon && <Icon path={icon} color="var(--brand-dark)" />}
      {(title || titleTrailing) && (
        <div className={css.row}>
          <h3 className={css.title}>{title}</h3>
          {titleTrailing}
        </div>
      )}
      {children && <div>{children}</div>}
      {(action || status || footer) && <DividerLine />}
      {footer ??
        ((action || status) && (
          <div className={css.row}>
            {action && (
              <div className={css.action}>
                <PrimaryButton label={action} height={32} onPressed={onAction} />
              </div>
            )}
            <div className={css.status}>{status}</div>
          </div>
        ))}
    </RoundedBox>
  );
}
