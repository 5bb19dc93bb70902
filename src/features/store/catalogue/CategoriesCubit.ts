import type { StoreCategory } from '#data/models/store.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import { LoadingCubit } from '#frame/network/LoadingCubit.ts';

/** The kinds of goods in the brand's collection. */
export class CategoriesCubit extends LoadingCubit<readonly StoreCategory[]> {
  constructor(store: StoreRepository) {
    super(store.loadCategories);
  }
}
