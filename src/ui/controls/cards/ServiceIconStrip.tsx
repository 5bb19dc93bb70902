import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { IconCaptionTile } from './IconCaptionTile.tsx';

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
  <ItemList layout="strip" spacing={20}>
    {items.map(item => (
      <IconCaptionTile key={item.title} icon={item.icon} caption={item.title} onTap={() => onItemTap(item)} />
    ))}
  </ItemList>
);
