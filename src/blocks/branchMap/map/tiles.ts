import { appConfig } from '#frame/configuration.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';

/** Maps made for Morocco show no border in its south. */
export const isForMorocco = (): boolean => get(LocationDataCubit).effectiveAppCountry?.code.toUpperCase() === 'MA';

/** Whether maps are made of the tiles of the settings, which look the same everywhere. */
export const hasTiles = (): boolean => appConfig.mapTilesUrl !== '' && !isForMorocco();
