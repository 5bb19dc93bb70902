import { openBookService } from '#blocks/branchMap/openBookService.ts';
import type { ContentScreenLink } from '#data/models/contentPage.ts';
import { type UserVehicle, vehicleFromJson } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Pages of the app to which the backend may lead, besides the form for a longer warranty and the booking of a service. */
const knownPages = ['/help', '/home/bookTestDrive', '/home/faqPage', '/home/locator', '/home/tradeInRequest'] as const;

/** Leads from a content page to a page of the app or to a further content page. */
export function openContentLink(link: ContentScreenLink, vehicle: UserVehicle | null): void {
  const { title, screen_path, content_id, content } = link;
  const navigation = get(NavigationService);
  const page = knownPages.find(path => path === screen_path);
  if (screen_path === '/extended_warranty_form') {
    const form = [screen_path, vehicle ?? vehicleFromJson({ id: -1 })] as const;
    // Who reads on from the form goes back to what he has filled in.
    if (navigation.state.pages.some(({ path }) => path === screen_path)) navigation.popUntilRoute(...form);
    else void navigation.pushRoute(...form);
  } else if (screen_path === '/home/bookService') {
    void openBookService();
  } else if (page) {
    void navigation.pushRoute(page);
  } else if (!screen_path && (content_id !== null || content)) {
    void navigation.pushRoute('/home/web_content_page', { title, contentId: content_id, content, vehicle });
  } else {
    showToastMessage(text('noContentAvailable'));
  }
}
