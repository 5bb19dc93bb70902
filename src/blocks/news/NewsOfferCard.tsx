/*
 * Draws one news item or offer as a tappable card with its picture, kind, headline and further
 * texts. A tap hands the item to `openNewsOffer`, which opens the details only if its alert lets
 * it through. The dot comes from the read marks in `NewsOffersDataCubit`, so marking the item
 * there is what takes it away, not a change of the item itself.
 */
import { useHolder } from '#core/useHolder.ts';
import type { NewsItemModel } from '#data/models/news.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BlackTag } from '#ui/controls/badges/BlackTag.tsx';
import { UnreadDot } from '#ui/controls/badges/UnreadDot.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './NewsOfferCard.module.css';
import { isUnreadItem, NewsOffersDataCubit } from './NewsOffersDataCubit.ts';
import { openNewsOffer } from './openNews.ts';

interface NewsOfferCardProps {
  item: NewsItemModel;
  /** One of the few that the home page shows. */
  isOnHome?: boolean;
}

export function NewsOfferCard({ item, isOnHome = false }: NewsOfferCardProps) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  const isUnread = useHolder(get(NewsOffersDataCubit), state => isUnreadItem(item, state.newsOffersReadItems));
  // Only a compact layout away from the home page gets all four texts; a home card, or any card in
  // a wider layout, gets just `name`. Empty texts are skipped below.
  const lines = isCompactLayout && !isOnHome ? allLines : firstLine;
  return (
    <RoundedBox clip onTap={() => void openNewsOffer(item)} className={isOnHome ? css.homeCard : css.card}>
      <NetworkSvgImage url={item.tablet_image_url} fit="cover" className={css.picture} />
      <span className={css.texts}>
        <span className={css.kind}>
          <BlackTag label={text(item.kind === 'offer' ? 'labelOffer' : 'labelNews')} />
          {isUnread && <UnreadDot />}
        </span>
        {item.headline_1 && (
          <BidiText as="strong" className={css.headline}>
            {item.headline_1}
          </BidiText>
        )}
        {lines.map(
          line =>
            item[line] && (
              <BidiText key={line} className={css.line}>
                {item[line]}
              </BidiText>
            ),
        )}
      </span>
    </RoundedBox>
  );
}

/**
 * `headline_1` is in neither list, as the card draws it by itself.
 */
const firstLine = ['name'] as const;
const allLines = ['name', 'headline_3', 'headline_4', 'headline_5'] as const;
