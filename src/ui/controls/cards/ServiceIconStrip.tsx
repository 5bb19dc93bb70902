/*
 * Lays out one tile per item and hands the tapped item itself back to the owner, in its full type
 * thanks to the Item parameter. The number of items reaches the stylesheet as the custom property
 * --items.
 */
import type { CSSProperties } from 'react';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { IconCaptionTile } from './IconCaptionTile.tsx';
import css from './ServiceIconStrip.module.css';

export interface ServiceIcon {
  /**
   * Also the React key in the strip, so titles must differ within one list.
   */
  title: string;
  icon: AssetPath;
}

interface ServiceIconStripProps<Item extends ServiceIcon> {
  items: readonly Item[];
  onItemTap: (item: Item) => void;
}

/** What a branch or the contact centre offers, all of it in sight. */
export const ServiceIconStrip = <Item extends ServiceIcon>({ items, onItemTap }: ServiceIconStripProps<Item>) => (
  <ul className={css.strip} style={{ '--items': items.length } as CSSProperties}>
    {items.map(item => (
      <li key={item.title}>
        <IconCaptionTile icon={item.icon} caption={item.title} onTap={() => onItemTap(item)} />
      </li>
    ))}
  </ul>
);
