import css from './FeaturedAppsSection.module.css';
import { MenuTile } from './MenuTile.tsx';
import type { SectionProps } from './SectionProps.ts';

/** Apps that work with the user's vehicle. */
export const FeaturedAppsSection = ({ section }: SectionProps) => (
  <ul className={css.apps}>
    {section.menu_items?.map(item => (
      <li key={item.id}>
        <MenuTile item={item} />
      </li>
    ))}
  </ul>
);
