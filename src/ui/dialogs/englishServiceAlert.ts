import { format, isSameDay, parseISO } from 'date-fns';
import type { DailyAlertType } from '#data/models/enumerations.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { LocaleCode } from '#l10n/locales.ts';
import { currentTexts, text } from '#l10n/texts.ts';
import { showConfirmationDialog } from './AppDialogs.tsx';

/** Where the device keeps when the user last agreed to each. */
const stamps: Readonly<Record<DailyAlertType, string>> = {
  collection: 'alert_collections',
  exploreAccessories: 'alert_explore_accessories',
  newsOfferDetail: 'alert_news_offer_detail',
  newsOffers: 'alert_news_offers',
  orderHistory: 'alert_order_history',
  privacyPolicy: 'alert_privacy_policy',
  termsConditions: 'alert_terms_conditions',
};

/**
 * Tells the user, once a day, that what he wants to open is in English only, and answers whether he still wants to.
 * Whoever uses the app in one of the `spared` languages isn't asked.
 */
export async function showEnglishServiceAlert(type: DailyAlertType, spared: readonly LocaleCode[]): Promise<boolean> {
  const agreedAt = parseISO(preferences.text(stamps[type]) ?? '');
  if (isSameDay(agreedAt, new Date()) || spared.includes(currentTexts().locale)) return true;
  const isWanted = await showConfirmationDialog({ message: text('englishAlertMessage'), proceedText: text('ok') });
  if (isWanted) void preferences.set(stamps[type], format(new Date(), "yyyy-MM-dd'T'HH:mm:ss.SSSSSS"));
  return isWanted;
}
