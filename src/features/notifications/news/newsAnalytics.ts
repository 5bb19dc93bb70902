/*
 * Reports to analytics that a news item or offer was opened, or an offer claimed. Missing ids,
 * names and categories are sent as empty strings.
 */
import type { NewsItemModel } from '#data/models/news.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { EventParameters } from '#frame/analytics/events.ts';
import { get } from '#frame/locator.ts';

export function reportOpened(item: NewsItemModel): void {
  const isOffer = item.kind === 'offer';
  const event = isOffer ? 'offerDetailsScreenViewed' : 'newsDetailsScreenViewed';
  get(AnalyticsService).executeEvent(event, isOffer ? offerParameters(item) : newsParameters(item));
}

export const reportClaim = (offer: NewsItemModel): void =>
  get(AnalyticsService).executeEvent('claimOffersSuccess', offerParameters(offer));

const offerParameters = ({ id, subheadline_2, category }: NewsItemModel): EventParameters => ({
  offerId: id ?? '',
  offerName: subheadline_2 ?? '',
  type: 'offer',
  category: category ?? '',
});

/**
 * An item that is neither news nor offer, such as an event, is still reported as a viewed news
 * page, but without parameters.
 */
const newsParameters = ({ id, kind, category }: NewsItemModel): EventParameters =>
  kind === 'news' ? { newsId: id ?? '', type: 'news', category: category ?? '' } : {};
