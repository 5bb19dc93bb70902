import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { CategoriesCubit } from './catalogue/CategoriesCubit.ts';
import { StoreRepository } from './StoreRepository.ts';

registerSingle(
  StoreRepository,
  () => new StoreRepository(get(ApiClient), () => get(LocationDataCubit).effectiveAppCountry?.id ?? 1),
);
registerFactory(CategoriesCubit, () => new CategoriesCubit(get(StoreRepository)));
