/*
 * Shows the text of one news item or offer: a header that depends on the item's kind, a divider,
 * then one section for each entry in its details. Anything whose kind is not 'offer' gets the news
 * header. Blank fields mostly leave out their element, so an item without details ends after the
 * divider.
 */
import type { HeadingDescriptionModel, NewsItemModel } from '#data/models/news.ts';
import { formatDay } from '#l10n/formatDay.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BlackTag } from '#ui/controls/badges/BlackTag.tsx';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import css from './NewsOfferText.module.css';

export const NewsOfferText = ({ item }: { item: NewsItemModel }) => (
  <RoundedBox padded className={css.text}>
    {item.kind === 'offer' ? <OfferHeader offer={item} /> : <NewsHeader news={item} />}
    <DividerLine />
    {item.details?.map(section => (
      <Section key={`${section.heading}${section.description}`} {...section} />
    ))}
  </RoundedBox>
);

function NewsHeader({ news }: { news: NewsItemModel }) {
  const { text } = useTexts();
  // The paragraph below is left out when this is falsy; the title element stays even without a
  // name.
  const day = formatDay(news.date);
  return (
    <>
      <BidiText as="h2" className={css.title}>
        {news.name ?? ''}
      </BidiText>
      {day && <p className={css.publicationDate}>{text('publicationDate', day)}</p>}
    </>
  );
}

function OfferHeader({ offer }: { offer: NewsItemModel }) {
  const { text } = useTexts();
  // Expiry comes from end_date, whereas the news header shows date. The subheadlines are not shown
  // in numeric order: 3 is the tag on top, 1 the title and 2 the paragraph below it.
  const lastDay = formatDay(offer.end_date);
  return (
    <>
      {offer.subheadline_3 && <BlackTag label={offer.subheadline_3} />}
      {offer.subheadline_1 && (
        <BidiText as="h2" className={css.title}>
          {offer.subheadline_1}
        </BidiText>
      )}
      {offer.subheadline_2 && <BidiText as="p">{offer.subheadline_2}</BidiText>}
      {lastDay && <p className={css.date}>{text('labelExpiry', lastDay)}</p>}
    </>
  );
}

const Section = ({ heading, description }: HeadingDescriptionModel) => (
  <section className={css.section}>
    {heading && (
      <BidiText as="h3" className={css.heading}>
        {heading}
      </BidiText>
    )}
    <HtmlTextView html={description ?? ''} />
  </section>
);
