import { isUnreadItem } from '#blocks/news/NewsOffersDataCubit.ts';
import type { NewsItemModel } from '#data/models/news.ts';
import type { ContentFilter } from '#features/notifications/filter/FilterSheet.tsx';
import type { TextKey } from '#l10n/texts.ts';

export type NewsOffersFilter = Omit<ContentFilter, 'alerts'>;

export const noFilter: NewsOffersFilter = { unreadOnly: false, offers: true, news: true };

/** Items of other kinds show while both kinds are chosen. */
export function filterNewsOffers(
  items: readonly NewsItemModel[],
  { unreadOnly, offers, news }: NewsOffersFilter,
  readItems: readonly NewsItemModel[],
): readonly NewsItemModel[] {
  const kind = offers ? 'offer' : 'news';
  return items.filter(
    item => ((offers && news) || item.kind === kind) && !(unreadOnly && !isUnreadItem(item, readItems)),
  );
}

/** How the page is called, and what it says when nothing is left. */
export function textsOf({ offers, news }: NewsOffersFilter): { title: TextKey; empty: TextKey } {
  if (offers && news) return { title: 'newsOffersEnglish', empty: 'msgItemsEpty' };
  return offers ? { title: 'titleOffers', empty: 'msgEmptyOffers' } : { title: 'titleNews', empty: 'msgEmptyNews' };
}
