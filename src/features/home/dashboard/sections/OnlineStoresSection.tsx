/*
 * Draws the online stores of a section as a strip of picture cards that open their menu entry.
 */
import { MenuActionStatus } from '#data/models/enumerations.ts';
import { openMenuItem } from '#features/home/openMenuItem.ts';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ImageTitleCard } from '#ui/controls/pictures/ImageTitleCard.tsx';
import css from './Cards.module.css';
import type { SectionProps } from './SectionProps.ts';

/**
 * Grey and tappable are decided apart: a status that is neither enable nor disable gives a grey
 * card that still opens. An escaped line break in a name becomes a space here.
 */
export const OnlineStoresSection = ({ section }: SectionProps) => (
  <CardStrip>
    {section.menu_items?.map(item => (
      <ImageTitleCard
        key={item.id}
        picture={item.images?.image ?? null}
        title={item.name.replaceAll('\\n', ' ')}
        keepTitleCase
        isGrey={item.status !== MenuActionStatus.enable}
        onTap={item.status === MenuActionStatus.disable ? undefined : () => openMenuItem(item)}
        className={css.card}
      />
    ))}
  </CardStrip>
);
