import type * as v from 'valibot';
import { list, reader, record } from '#data/models/json.ts';
import { type NewsItemModel, newsItemModel } from '#data/models/news.ts';
import type { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { storageTokens } from '#frame/storage/tokens.ts';

const newsOffersDataState = record('NewsOffersDataState', {
  /** What the user has opened, the newest first. */
  newsOffersReadItems: list(newsItemModel),
});
export type NewsOffersDataState = v.InferOutput<typeof newsOffersDataState>;

const initial: NewsOffersDataState = { newsOffersReadItems: [] };

/** Remembers which news and offers the user has read, until he chooses another country. */
export class NewsOffersDataCubit extends PersistedCubit<NewsOffersDataState> {
  constructor(location: LocationDataCubit) {
    super({ token: storageTokens.newsOffers, initial, read: reader(newsOffersDataState) });
    const chosenCountryId = () => location.state.currentSelectedCountry?.id;
    let countryId = chosenCountryId();
    location.subscribe(() => {
      if (chosenCountryId() === countryId) return;
      countryId = chosenCountryId();
      this.clearReadMarks();
    });
  }

  markItemRead(item: NewsItemModel): void {
    const others = this.state.newsOffersReadItems;
    const newsOffersReadItems = isUnreadItem(item, others)
      ? [item, ...others]
      : others.map(other => (other.id === item.id ? { ...item, isRead: true } : other));
    this.emit(this.copy({ newsOffersReadItems }));
  }

  clearReadMarks = (): void => this.emit(initial);
}

/** The backend doesn't know what was read: the `isRead` that it sends says nothing. */
export const isUnreadItem = ({ id }: NewsItemModel, readItems: readonly NewsItemModel[]): boolean =>
  !readItems.some(item => item.id === id);
