import { openMenuItem } from '#features/home/openMenuItem.ts';
import { ImageTitleCard } from '#ui/controls/pictures/ImageTitleCard.tsx';
import css from './Cards.module.css';
import type { SectionProps } from './HomeSection.tsx';

export const OnlineStoresSection = ({ section }: SectionProps) => (
  <ul className={css.strip}>
    {section.menu_items?.map(item => (
      <li key={item.id}>
        <ImageTitleCard
          imageUrl={item.images?.image ?? null}
          title={item.name.replaceAll('\\n', ' ')}
          keepTitleCase
          onTap={() => openMenuItem(item)}
          className={css.card}
        />
      </li>
    ))}
  </ul>
);
