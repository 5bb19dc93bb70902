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
  return (
    <>
      <BidiText as="h2" className={css.title}>
        {news.name ?? ''}
      </BidiText>
      <p className={css.publicationDate}>{text('publicationDate', formatDay(news.date))}</p>
    </>
  );
}

function OfferHeader({ offer }: { offer: NewsItemModel }) {
  const { text } = useTexts();
  return (
    <>
      {offer.subheadline_3 && <BlackTag label={offer.subheadline_3} />}
      {offer.subheadline_1 && (
        <BidiText as="h2" className={css.title}>
          {offer.subheadline_1}
        </BidiText>
      )}
      {offer.subheadline_2 && <BidiText as="p">{offer.subheadline_2}</BidiText>}
      {offer.end_date && <p className={css.date}>{text('labelExpiry', formatDay(offer.end_date))}</p>}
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
