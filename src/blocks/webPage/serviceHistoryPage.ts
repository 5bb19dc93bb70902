import { appConfig } from '#frame/configuration.ts';
import type { WebPageArgs } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';

/** What "/extendWarranty" shows of the services that a vehicle has had. */
export function serviceHistoryPage(countryCode: string, vin: string): WebPageArgs {
  const site = appConfig.serviceHistoryUrl;
  return {
    title: text('serviceHistory'),
    // The site first looks the vehicle up, then shows its services.
    initialUrl: `${site}/i18n/vehicle/${encodeURIComponent(countryCode)}?back=/lookup?vin=${encodeURIComponent(vin)}`,
    url: `${site}/service-history`,
    showBackArrow: false,
    showCloseIcon: true,
  };
}
