/** Under which name each app-wide holder keeps its last state on the device. */
export const storageTokens = {
  user: 'UserDataCubituser_data_cubic',
  app: 'AppDataCubitapp_data_cubic',
  countries: 'CountryDataCubitcountry_data_cubic',
  language: 'LanguageCubitlanguage_cubic',
  localization: 'LocalizationCubitlocalization_cubic',
  location: 'LocationDataCubitlocation_cubic',
  newsOffers: 'NewsOffersDataCubitnews_offers_data_cubic',
  badgeCount: 'NotificationBadgeCountCubitnotification_badge_count_cubic',
  servicesMenu: 'ServicesMenuCubitservices_menu_cubic',
} as const;

export type StorageToken = (typeof storageTokens)[keyof typeof storageTokens];
