import { appConfig } from '#frame/configuration.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import type { WebPageArgs } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';

type Stock = 'new' | 'approved';

/** What "/home/newApprovedStoreLocator" shows: the vehicles that the country's store sells, or that of the region. */
export const stockPage = (stock: Stock): WebPageArgs =>
  pageOf(stock, addressOf(stock) || `${appConfig.onlineStoreUrl}/uae/en/${stock}/${appConfig.flavor}/`);

/** The same for one family. Not every country sells by families. */
export function familyStockPage(stock: Stock, family: string): WebPageArgs | null {
  const address = addressOf(stock);
  return address ? pageOf(stock, address + family) : null;
}

function addressOf(stock: Stock): string | null | undefined {
  const country = get(LocationDataCubit).effectiveAppCountry;
  return stock === 'new' ? country?.new_vehicle_url : country?.approved_url;
}

const pageOf = (stock: Stock, url: string): WebPageArgs => ({
  title: text(stock === 'new' ? 'titleNewVehicles' : 'titleApprovedVehicles'),
  url,
});
