/*
 * Picks one destination for a tapped entry by trying them in a fixed order, and the first that
 * applies wins. The manual comes before what the category stands for, and that before the entry's
 * own link and content page. Only when none applies does a message appear.
 */
import { openFeaturedAppForMenu } from '#blocks/featuredApps/openFeaturedAppForMenu.ts';
import { openWebPage } from '#blocks/webPage/openWebPage.ts';
import { serviceHistoryPage } from '#blocks/webPage/serviceHistoryPage.ts';
import { type ContentButton, GuideCategory, type GuideCategoryItem } from '#data/models/guide.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Leads to what an entry of the guides is about: a page, the manual, the vehicle's services or an app. */
export function openGuide(entry: ContentButton, category: GuideCategoryItem, vehicle: UserVehicle | null): void {
  const navigation = get(NavigationService);
  const title = category.name ?? '';
  // An entry asks for the manual if its button label contains the guide word of the current
  // language, whatever the case: "View Guide" contains "guide". Without a label or a manual this
  // is empty, and the later branches decide.
  const manual = entry.button_label?.toLowerCase().includes(text('guideLabel').toLowerCase())
    ? vehicle?.model?.car_manual
    : null;
  // The link can be the word null as text, which would pass the test below as an address.
  const link = entry.link === 'null' ? null : entry.link;

  if (manual) {
    openWebPage('/kvxWebView', { title, url: manual, showNavigationBar: true });
  } else if (category.category_key === GuideCategory.remote) {
    openFeaturedAppForMenu('remote', vehicle);
  } else if (category.category_key === GuideCategory.onlineServiceHistory) {
    const country = get(LocationDataCubit).effectiveAppCountry?.code ?? '';
    void navigation.pushRoute('/extendWarranty', serviceHistoryPage(country, vehicle?.vin ?? ''));
  } else if (link) {
    openWebPage('/kvxWebView', { title, url: link, showNavigationBar: true });
  } else if (entry.content_id !== null) {
    // The id was compared with null, not tested for truth, so an id of 0 still opens its page.
    void navigation.pushRoute('/home/web_content_page', { title, contentId: entry.content_id, vehicle });
  } else {
    showToastMessage(text('noContentAvailable'));
  }
}
