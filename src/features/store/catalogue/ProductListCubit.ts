import { Cubit } from '#core/Cubit.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { ModelAccessory } from '#data/models/store.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';

export interface CatalogueEntry {
  readonly id: number;
  readonly name: string;
  readonly picture: string | null;
  /** Of one that is shown for information. */
  readonly accessory?: ModelAccessory;
}

export interface CataloguePage {
  readonly entries: readonly CatalogueEntry[];
  readonly isLastPage: boolean;
  /** Of the whole list, if the backend has counted them. */
  readonly pageCount?: number | null;
}

export interface ProductListState extends Omit<CataloguePage, 'pageCount'> {
  /** Of the page that was asked for last. */
  readonly status: RequestStatus;
  readonly message: string;
}

/** A list that grows page by page. */
export class ProductListCubit extends Cubit<ProductListState> {
  readonly #loadPage: (page: number) => Promise<ApiResult<CataloguePage>>;
  #nextPage = 1;

  constructor(loadPage: (page: number) => Promise<ApiResult<CataloguePage>>) {
    super({ entries: [], isLastPage: false, status: RequestStatus.notRequested, message: '' });
    this.#loadPage = loadPage;
  }

  /** Asks for each page once, and again for one that has failed to come. */
  loadMore = async (): Promise<void> => {
    const { status, isLastPage } = this.state;
    if (status === RequestStatus.requesting || isLastPage) return;
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#loadPage(this.#nextPage);
    if (!result.ok) {
      this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
      return;
    }
    const page = this.#nextPage++;
    const { entries } = this.state;
    // New goods push others onto the next page, where they would show again.
    const added = result.value.entries.filter(({ id }) => !entries.some(known => known.id === id));
    // Not every backend calls a page the last one, least of all that of an empty list.
    this.emit(
      this.copy({
        status: RequestStatus.completedWithSuccess,
        entries: [...entries, ...added],
        isLastPage: result.value.isLastPage || (!added.length && page >= (result.value.pageCount ?? 0)),
      }),
    );
  };
}
