import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { IconCaptionTile } from './IconCaptionTile.tsx';
import css from './ServiceIconStrip.module.css';

export interface ServiceIcon {
  title: string;
  icon: AssetPath;
}

interface ServiceIconStripProps<Item extends ServiceIcon> {
  items: readonly Item[];
  onItemTap: (item: Item) => void;
}

/** What a branch or the contact centre offers, in a row that scrolls sideways. */
export const ServiceIconStrip = <Item extends ServiceIcon>({ items, onItemTap }: ServiceIconStripProps<Item>) => (
  <div className={css.strip}>
    {items.map(item => (
      <IconCaptionTile
        key={item.title}
        icon={<Icon path={item.icon} size={28} />}
        caption={item.title}
        onTap={() => onItemTap(item)}
      />
    ))}
  </div>
);
