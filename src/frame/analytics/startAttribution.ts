import { appConfig, isProductionEnvironment } from '#frame/configuration.ts';
import { attribution } from '#platform/attribution.ts';

/** The first start after an install may bring the link that has led to the install. */
export function startAttribution(openLink: (link: string) => void): void {
  attribution.start({
    appToken: appConfig.attributionAppToken,
    environment: isProductionEnvironment ? 'production' : 'sandbox',
    logLevel: 'verbose',
    preinstallTracking: true,
    onDeferredDeepLink: link => link && openLink(link),
  });
}
