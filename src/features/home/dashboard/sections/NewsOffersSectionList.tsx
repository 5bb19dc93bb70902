import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './Cards.module.css';
import type { SectionProps } from './HomeSection.tsx';

export function NewsOffersSectionList({ section }: SectionProps) {
  const { isCompactLayout } = useLayout();
  const cards = section.offers_and_news.map(item => (
    <li key={item.id}>
      <RoundedBox clip onTap={openNews} className={css.card}>
        <NetworkSvgImage url={item.phone_image_url} fit="cover" className={css.picture} />
        <strong className={css.headline}>{item.headline_1}</strong>
        <span className={css.text}>{item.name}</span>
      </RoundedBox>
    </li>
  ));
  return <ul className={isCompactLayout ? css.strip : css.list}>{cards}</ul>;
}

const openNews = () => void get(NavigationService).pushRoute('/home/newsOffersDetails');
