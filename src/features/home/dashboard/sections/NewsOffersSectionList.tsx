import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './Cards.module.css';
import type { SectionProps } from './HomeSection.tsx';

export function NewsOffersSectionList({ section }: SectionProps) {
  const { isCompactLayout } = useLayout();
  const Cards = isCompactLayout ? CardStrip : ItemList;
  return (
    <Cards>
      {section.offers_and_news.map(item => (
        <RoundedBox key={item.id} clip onTap={openNews} className={isCompactLayout ? css.card : css.wideCard}>
          <NetworkSvgImage url={item.phone_image_url} fit="cover" className={css.picture} />
          {item.headline_1 && (
            <BidiText as="strong" className={css.headline}>
              {item.headline_1}
            </BidiText>
          )}
          {item.name && <BidiText className={css.text}>{item.name}</BidiText>}
        </RoundedBox>
      ))}
    </Cards>
  );
}

const openNews = () => void get(NavigationService).pushRoute('/home/newsOffersDetails');
