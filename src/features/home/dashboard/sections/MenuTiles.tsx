/*
 * Draws menu entries as a list of icon buttons, once for the services and once for the featured
 * apps. Both views only choose the entries and a class, and hand them to MenuTiles, which opens
 * the tapped entry through openMenuItem.
 */
import { useHolder } from '#core/useHolder.ts';
import type { MenuItemModel } from '#data/models/menu.ts';
import { openMenuItem } from '#features/home/openMenuItem.ts';
import { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import { get } from '#frame/locator.ts';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import type { SectionProps } from './HomeSection.tsx';
import { MenuIconView } from './MenuIconView.tsx';
import css from './MenuTiles.module.css';

/** The services in the order that the user gave them. */
export function ServicesMenuSectionView({ section }: SectionProps) {
  // The user's order lives in the cubit; while that is empty, the section's own entries are shown
  // as they were sent.
  const { menuItems } = useHolder(get(ServicesMenuCubit));
  return <MenuTiles items={menuItems.length ? menuItems : (section.menu_items ?? [])} className={css.services} />;
}

export const FeaturedAppsSection = ({ section }: SectionProps) => (
  <MenuTiles items={section.menu_items ?? []} className={css.apps} />
);

/**
 * Only an inactive entry is disabled; any other status can still be tapped. Names carry line
 * breaks as a backslash and an n, which are turned into real ones.
 */
const MenuTiles = ({ items, className }: { items: readonly MenuItemModel[]; className?: string }) => (
  <ul className={className}>
    {items.map(item => (
      <li key={item.id}>
        <button
          type="button"
          className={css.tile}
          data-status={item.status}
          disabled={item.status === 'inactive'}
          onClick={() => openMenuItem(item)}
        >
          <span className={css.icon}>
            <MenuIconView item={item} />
          </span>
          <BidiText>{item.name.replaceAll('\\n', '\n')}</BidiText>
        </button>
      </li>
    ))}
  </ul>
);
