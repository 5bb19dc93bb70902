import { openBookService } from '#blocks/branchMap/openBookService.ts';
import type { ContentScreenLink } from '#data/models/contentPage.ts';
import { type UserVehicle, vehicleFromJson } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { mayLeaveFor } from '#ui/pages/mayLeaveFor.ts';

/** Leads from a content page to a page of the app or to a further content page. */
export function openContentLink(link: ContentScreenLink, vehicle: UserVehicle | null): void {
  const { title, screen_path, content_id, content } = link;
  if (screen_path) {
    openPageOfApp(screen_path, vehicle);
  } else if (content_id !== null || content) {
    const args = { title, contentId: content_id, content, vehicle };
    void get(NavigationService).pushRoute('/home/web_content_page', args);
  } else {
    showToastMessage(text('noContentAvailable'));
  }
}

/** The backend may lead to these pages, and to a few that need something else. */
const tabs = ['/home', '/myVehicles', '/help', '/settings'] as const;
const vehiclePages = ['/additionalCarInfo', '/uploadDocumentPage', '/vehicleGalleryHome'] as const;
const otherPages = [
  '/home/bookTestDrive',
  '/home/collectionCategory',
  '/home/faqPage',
  '/home/locator',
  '/home/newsOffers',
  '/home/notification',
  '/home/orderHistory',
  '/home/tradeInRequest',
  '/settings/about',
  '/settings/languageSettings',
  '/settings/location',
  '/settings/manage_profile',
  '/settings/privacyPolicy',
  '/settings/saved_addresses',
  '/settings/termsConditions',
  '/settings/tutorial_help',
  '/addCar',
  '/cartList',
  '/changeEmail',
  '/changePassword',
  '/changePhoneNumber',
  '/help_registration',
  '/location_home',
  '/manage_profile_home',
  '/personalDetail',
] as const;

/** The page is called by its path or by the last piece of it, such as "faqPage". */
function openPageOfApp(name: string, vehicle: UserVehicle | null): void {
  const isMeant = (path: string) => path.endsWith(`/${name.replace(/^\//, '')}`);
  const tab = tabs.find(isMeant);
  const vehiclePage = vehiclePages.find(isMeant);
  const page = otherPages.find(isMeant);
  if (isMeant('/extended_warranty_form')) openWarrantyForm(vehicle);
  else if (isMeant('/home/bookService')) void openBookService();
  else if (isMeant('/home/guides')) void get(NavigationService).pushRoute('/home/guides', vehicle);
  else if (tab) void openTab(tab);
  else if (vehiclePage && vehicle) void get(NavigationService).pushRoute(vehiclePage, vehicle);
  else if (page) void get(NavigationService).pushRoute(page);
  else showToastMessage(text('noContentAvailable'));
}

/** Who reads on from the form goes back to what he has filled in. */
function openWarrantyForm(vehicle: UserVehicle | null): void {
  const navigation = get(NavigationService);
  const form = ['/extended_warranty_form', vehicle ?? vehicleFromJson({ id: -1 })] as const;
  if (navigation.state.pages.some(({ path }) => path === form[0])) navigation.popUntilRoute(...form);
  else void navigation.pushRoute(...form);
}

/** A tab closes the pages that lie above all tabs. Only help is there without one as well. */
async function openTab(tab: (typeof tabs)[number]): Promise<void> {
  const navigation = get(NavigationService);
  const isAboveTabs = navigation.state.pages.at(-1)?.path !== 'tabs';
  if (tab === '/help' && isAboveTabs) await navigation.pushRoute('/help_registration');
  else if (await mayLeaveFor(tab)) navigation.goToRoute(tab);
}
