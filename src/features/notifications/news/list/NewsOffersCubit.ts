/*
 * Holds the loaded news and offers with the chosen filter, and turns events into requests to the
 * content repository. A request first takes the current query and stops if the same one is already
 * loaded or under way. Otherwise it empties the list, fetches, and accepts the answer only while
 * its query is still the one last asked for. Clearing forgets that query too, so an answer that is
 * still on its way is dropped.
 */
import { dequal } from 'dequal';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { NewsItemModel } from '#data/models/news.ts';
import type { AppContentRepository, NewsOffersQuery } from '#features/notifications/news/AppContentRepository.ts';
import { type NewsOffersFilter, noFilter } from './newsOffersFilter.ts';

type NewsOffersEvent =
  | { type: 'NewsOffersRequested' }
  | { type: 'NewsOffersCleared' }
  | { type: 'NewsOffersFilterApplied'; filter: NewsOffersFilter };

export interface NewsOffersState {
  readonly allItems: readonly NewsItemModel[];
  readonly filter: NewsOffersFilter;
  readonly status: RequestStatus;
}

const initial: NewsOffersState = { allItems: [], filter: noFilter, status: RequestStatus.notRequested };

/** The news and offers of the app's country in the app's language. They stay loaded between visits. */
export class NewsOffersCubit extends Bloc<NewsOffersEvent, NewsOffersState> {
  readonly #content: AppContentRepository;
  readonly #currentQuery: () => NewsOffersQuery;
  #askedFor: NewsOffersQuery | null = null;

  constructor(content: AppContentRepository, currentQuery: () => NewsOffersQuery) {
    super(initial);
    this.#content = content;
    this.#currentQuery = currentQuery;
  }

  protected readonly on: Handlers<NewsOffersEvent> = {
    NewsOffersRequested: async () => {
      const query = this.#currentQuery();
      // An empty list counts as not there unless a request is running, so a visit after a failure
      // or an empty answer asks again.
      const isThere = this.state.allItems.length > 0 || this.state.status === RequestStatus.requesting;
      if (isThere && dequal(query, this.#askedFor)) return;
      // Remembered as an object, because the check after the fetch goes by identity: after
      // changing from country 1 to 2 and back, the first answer for 1 no longer counts, though its
      // query is equal.
      this.#askedFor = query;
      this.emit(this.copy({ allItems: [], status: RequestStatus.requesting }));
      const result = await this.#content.fetchNewsOffers(query);
      // Others are wanted by now.
      if (this.#askedFor !== query) return;
      if (result.ok) {
        this.emit({ allItems: result.value, filter: noFilter, status: RequestStatus.completedWithSuccess });
      } else {
        this.emit(this.copy({ status: RequestStatus.completedWithFailure }));
      }
    },

    NewsOffersCleared: () => {
      this.#askedFor = null;
      this.emit(initial);
    },

    NewsOffersFilterApplied: ({ filter }) => this.emit(this.copy({ filter })),
  };
}
