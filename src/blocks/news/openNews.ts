import type { NewsItemModel } from '#data/models/news.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { LocaleCode } from '#l10n/locales.ts';
import { showEnglishServiceAlert } from '#ui/dialogs/englishServiceAlert.ts';

/** In which the importer writes its news. */
const languages: readonly LocaleCode[] = ['en', 'ar', 'fr'];

export async function openNewsOffer(item: NewsItemModel): Promise<void> {
  if (!(await showEnglishServiceAlert('newsOfferDetail', languages))) return;
  await get(NavigationService).pushRoute('/home/newsOffersDetails', { item });
}

/** From the few on the home page to all of them, as they are now. */
export async function openAllNewsOffers(): Promise<void> {
  if (!(await showEnglishServiceAlert('newsOffers', languages))) return;
  get(AnalyticsService).executeEvent('offersNewsViewAllClick');
  await get(NavigationService).pushRoute('/home/newsOffers', { loadsAnew: true });
}
