import type { ReactNode } from 'react';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './TitleDescriptionTile.module.css';

interface TitleDescriptionTileProps {
  title: string;
  description?: string | null;
  /** In place of the description. */
  children?: ReactNode;
  icon?: AssetPath;
  /** The description is cut after so many lines. */
  descriptionLines?: number;
  /** At the end of the row. */
  badge?: ReactNode;
}

/** Names a detail and tells it: an address, an appointment, the parts of an order. */
export function TitleDescriptionTile(props: TitleDescriptionTileProps) {
  const { title, description, children, icon, descriptionLines, badge } = props;
  return (
    <div className={css.tile}>
      {icon && <Icon path={icon} color="var(--brand-dark)" className={css.icon} />}
      <div className={css.texts}>
        <BidiText className={css.title}>{title}</BidiText>
        {children ??
          (description && (
            <BidiText className={css.description} style={{ WebkitLineClamp: descriptionLines }}>
              {description}
            </BidiText>
          ))}
      </div>
      {badge}
    </div>
  );
}
