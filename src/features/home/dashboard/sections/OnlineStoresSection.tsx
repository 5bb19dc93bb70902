import { openMenuItem } from '#features/home/openMenuItem.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import css from './Cards.module.css';
import type { SectionProps } from './HomeSection.tsx';

export const OnlineStoresSection = ({ section }: SectionProps) => (
  <ul className={css.cards}>
    {section.menu_items?.map(item => (
      <li key={item.id}>
        <button
          type="button"
          className={css.card}
          disabled={item.status === 'inactive'}
          onClick={() => openMenuItem(item)}
        >
          <NetworkSvgImage url={item.images?.image} fit="cover" className={css.picture} />
          <span className={css.line}>
            {item.name.replaceAll('\\n', ' ')}
            <Icon path="assets/images/icon_right_black.svg" className={css.arrow} mirrorInRtl />
          </span>
        </button>
      </li>
    ))}
  </ul>
);
