import { appConfig } from '#frame/configuration.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import type { WebPageArgs } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';

/** What "/home/newApprovedStoreLocator" shows: the vehicles, perhaps of one family, that the country's store sells. */
export function stockPage(stock: 'new' | 'approved', family = ''): WebPageArgs {
  const country = get(LocationDataCubit).effectiveAppCountry;
  const ofCountry = stock === 'new' ? country?.new_vehicle_url : country?.approved_url;
  const ofRegion = `${appConfig.onlineStoreUrl}/uae/en/${stock}/${appConfig.flavor}/`;
  return {
    title: text(stock === 'new' ? 'titleNewVehicles' : 'titleApprovedVehicles'),
    url: (ofCountry || ofRegion) + family,
  };
}
