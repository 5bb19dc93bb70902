/*
 * Draws the news and offers of a section as cards, and the link to all of them that goes beside
 * the title.
 */
import { NewsOfferCard } from '#blocks/news/NewsOfferCard.tsx';
import { openAllNewsOffers } from '#blocks/news/openNews.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './NewsOffersSectionList.module.css';
import type { SectionProps } from './SectionProps.ts';

export function NewsOffersSectionList({ section }: SectionProps) {
  const { isCompactLayout } = useLayout();
  // Capitalised because JSX takes a lower-case name for an HTML tag. When the layout changes, so
  // does the component, and React builds the cards anew, losing any state in them.
  const Cards = isCompactLayout ? CardStrip : ItemList;
  return (
    <Cards>
      {section.offers_and_news.map(item => (
        <NewsOfferCard key={item.id} item={item} isOnHome />
      ))}
    </Cards>
  );
}

/**
 * Needs nothing of the section that HomeSection hands to it.
 */
export function AllNewsOffersLink() {
  const { text } = useTexts();
  return (
    <PlainButton className={css.link} onTap={() => void openAllNewsOffers()}>
      {text('viewAll')}
    </PlainButton>
  );
}
