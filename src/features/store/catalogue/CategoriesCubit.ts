import { Cubit } from '#core/Cubit.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { StoreCategory } from '#data/models/store.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';

export interface CategoriesState {
  readonly categories: readonly StoreCategory[];
  readonly status: RequestStatus;
  readonly message: string;
}

/** The kinds of goods in the brand's collection. */
export class CategoriesCubit extends Cubit<CategoriesState> {
  readonly #store: StoreRepository;

  constructor(store: StoreRepository) {
    super({ categories: [], status: RequestStatus.notRequested, message: '' });
    this.#store = store;
  }

  load = async (): Promise<void> => {
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#store.loadCategories();
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, categories: result.value })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  };
}
