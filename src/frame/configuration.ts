import { Capacitor } from '@capacitor/core';
import type { IdentityClients } from '#platform/PhoneIdentityProvider.ts';

export const Environment = { staging: 'staging', prod: 'prod' } as const;
export type Environment = (typeof Environment)[keyof typeof Environment];

export const ProductFlavor = { vesmar: 'vesmar', quenmoor: 'quenmoor' } as const;
export type ProductFlavor = (typeof ProductFlavor)[keyof typeof ProductFlavor];

/** Everything that differs by brand, environment or deployment. `.env.example` explains the settings behind it. */
export interface AppConfig {
  flavor: ProductFlavor;
  environment: Environment;
  /** That of package.json. The backend locks out whoever is too old. */
  appVersion: string;
  /** In a browser the app's own server passes these requests on to the backend. */
  apiBaseUrl: string;
  sessionCookieName: string;
  appBundleId: string;
  /** The site whose links open the app on phones. */
  linkSite: string;
  attributionAppToken: string;
  /** By which Google and Facebook know the app on a phone. */
  identityClients: IdentityClients;
  /** They know the app on phones only. In a browser, the stand-in plays them. */
  hasIdentityProviders: boolean;
  /** The brand's outside site that knows the services of each vehicle. */
  serviceHistoryUrl: string;
  /** The brand's outside site that sells vehicles, for countries that name none of their own. */
  onlineStoreUrl: string;
  /** The outside service for breakdowns. Its key is added by the app's own server, or by the native part of a phone. */
  roadsideServiceUrl: string;
  /** Where that service shows its cases. */
  roadsideSiteUrl: string;
  /** Where the outside video service has the stills of its videos. */
  videoStillsUrl: string;
  /** With {z}, {x} and {y}. Without it, maps draw the ground themselves. */
  mapTilesUrl: string;
  mapTilesAttribution: string;
  /** Who answers questions about a vehicle's verification. */
  clientCareEmail: string;
}

export type BuildSettings = Readonly<Record<string, string | undefined>>;

const bundleIds = { vesmar: 'com.q7n.vesmaroranth', quenmoor: 'com.q7n.qmoranth' } as const;

export const appConfig = configureFlavor(import.meta.env ?? {});

export const isVesmarBrand = appConfig.flavor === ProductFlavor.vesmar;
export const isProductionEnvironment = appConfig.environment === Environment.prod;

export function configureFlavor(settings: BuildSettings): AppConfig {
  const flavor = settings.APP_BRAND === ProductFlavor.quenmoor ? ProductFlavor.quenmoor : ProductFlavor.vesmar;
  const apiBaseUrl = settings.APP_API_URL || '/api';
  return {
    flavor,
    environment: settings.APP_ENVIRONMENT?.toLowerCase().includes('prod') ? Environment.prod : Environment.staging,
    appVersion: settings.APP_VERSION ?? '',
    apiBaseUrl,
    sessionCookieName: settings.APP_SESSION_COOKIE || 'KVX_SESSION',
    appBundleId: settings.APP_BUNDLE_ID || bundleIds[flavor],
    linkSite: `https://app.${flavor}.example`,
    attributionAppToken: settings.APP_ATTRIBUTION_TOKEN || '',
    identityClients: {
      facebookAppId: settings.APP_FACEBOOK_APP_ID || '',
      facebookClientToken: settings.APP_FACEBOOK_CLIENT_TOKEN || '',
      googleWebClientId: settings.APP_GOOGLE_WEB_CLIENT_ID || '',
      googleIosClientId: settings.APP_GOOGLE_IOS_CLIENT_ID || '',
    },
    hasIdentityProviders: Capacitor.isNativePlatform() || Boolean(settings.APP_STAND_IN),
    serviceHistoryUrl: settings.APP_SERVICE_HISTORY_URL || `${apiBaseUrl}/pages/service-history`,
    onlineStoreUrl: settings.APP_ONLINE_STORE_URL || `${apiBaseUrl}/pages/store`,
    roadsideServiceUrl: settings.APP_ROADSIDE_SERVICE_URL || '/roadside',
    roadsideSiteUrl: settings.APP_ROADSIDE_SITE_URL || `${apiBaseUrl}/pages/roadside`,
    videoStillsUrl: settings.APP_VIDEO_STILLS_URL || `${apiBaseUrl}/vi`,
    mapTilesUrl: settings.APP_MAP_TILES_URL || '',
    mapTilesAttribution: settings.APP_MAP_TILES_ATTRIBUTION || '',
    clientCareEmail: settings.APP_CLIENT_CARE_EMAIL || `client.care@${flavor}.example`,
  };
}
