/*
 * Fetches one page of a store list and turns the backend's records into the entries that the grid
 * shows. Products come page by page, the accessories of a model in a single answer. Either way a
 * failure is handed on as it is, and analytics hear of the list only after a success.
 */
import { commerceItemOf } from '#blocks/basket/commerceItems.ts';
import { success } from '#core/Result.ts';
import { ProductType } from '#data/models/enumerations.ts';
import { StoreRepository } from '#features/store/StoreRepository.ts';
import { storeListName } from '#features/store/storeListName.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import type { ProductListArgs } from '#frame/navigation/routeArgs.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { CataloguePage } from './ProductListCubit.ts';

/**
 * The page number is dropped for accessories. Their one answer is marked as the last page, which
 * keeps `loadMore` from asking again.
 */
export const loadCataloguePage = (list: ProductListArgs, page: number): Promise<ApiResult<CataloguePage>> =>
  list.type === ProductType.browseAccessories ? loadAccessories(list) : loadProducts(list, page);

async function loadProducts({ id, type, title }: ProductListArgs, page: number): Promise<ApiResult<CataloguePage>> {
  // A collection is asked for by its own id. Any other list carries the id of a car, which is
  // exchanged for that of its model: car 12 of model 3 asks for 3, a car that the user doesn't
  // have for 0.
  const listId = type === ProductType.collection ? id : modelIdOf(id);
  const result = await get(StoreRepository).loadProducts(listId, page, type);
  if (!result.ok) return result;
  const { products, pagination } = result.value;
  // Sent for each page that arrives, with the goods of that page alone.
  get(AnalyticsService).logViewItemListEvent({
    item_list_id: String(listId),
    item_list_name: storeListName(type, title),
    items: products.map(product => commerceItemOf(product)),
  });
  return success({
    entries: products.map(({ id, product_title, image_link }) => ({ id, name: product_title, picture: image_link })),
    // Only a backend that says so has more.
    isLastPage: pagination?.last_page ?? true,
    pageCount: pagination?.total_pages,
  });
}

/** All in one go: there are not that many for one model. */
async function loadAccessories({ id }: ProductListArgs): Promise<ApiResult<CataloguePage>> {
  const result = await get(StoreRepository).loadModelAccessories(modelIdOf(id));
  if (!result.ok) return result;
  get(AnalyticsService).executeEvent('exploreAccessoriesScreenViewed');
  // The whole accessory stays in its entry, because the details page is given it from there
  // instead of loading it by id.
  return success({
    entries: result.value.map(accessory => ({
      id: accessory.id,
      name: accessory.name,
      picture: accessory.image_url,
      accessory,
    })),
    isLastPage: true,
  });
}

/** The store sorts accessories by model; 0 stands for none. */
const modelIdOf = (vehicleId: number): number =>
  get(UserDataCubit).state.user.cars.find(({ id }) => id === vehicleId)?.model?.id ?? 0;
