/*
 * Turns a tap on a menu entry into an action. The entry's status decides first whether it may open
 * at all, then its key is looked up in one table that pairs an analytics event with a function.
 * Some of those functions push a route at once. Others first wait for the country, for the answer
 * to an alert or for the choice of a vehicle, and stop quietly if that comes to nothing. The
 * caller gets no result and can't tell how a tap ended.
 */
import { openBookService } from '#blocks/branchMap/openBookService.ts';
import { openFeaturedAppForMenu } from '#blocks/featuredApps/openFeaturedAppForMenu.ts';
import { startRoadsideAssistance } from '#blocks/roadside/startRoadsideAssistance.ts';
import { openVerificationStep } from '#blocks/vehicles/openVerificationStep.ts';
import { showVehiclePicker } from '#blocks/vehicles/VehiclePickerSheet.tsx';
import { stockPage } from '#blocks/webPage/stockPage.ts';
import { Menu, MenuActionStatus, ProductType } from '#data/models/enumerations.ts';
import type { MenuItemModel } from '#data/models/menu.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { FireBaseEventName } from '#frame/analytics/events.ts';
import { vehicleModelParams } from '#frame/analytics/vehicleModelParams.ts';
import { isVesmarBrand } from '#frame/configuration.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { waitForAppCountry } from '#frame/location/waitForAppCountry.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showEnglishServiceAlert } from '#ui/dialogs/englishServiceAlert.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { callPhoneNumber } from '#ui/links/openLink.ts';

/** Opens what a tapped entry of the home screen stands for, or what the user needs for it. */
export function openMenuItem({ key, status }: MenuItemModel): void {
  // A disabled entry ends here, with neither a message nor an analytics event.
  if (status === MenuActionStatus.disable) return;
  // The vehicle may have been verified since the menu was loaded: then nothing is missing any more.
  const isRestricted =
    status === MenuActionStatus.restricted &&
    openVerificationStep(get(UserDataCubit).state.user.currentCar, 'restrictedMenu');
  // A restricted entry whose vehicle lacks nothing opens just like an active one. Where a step is
  // missing, openVerificationStep has already reacted, so the section must stay closed and its
  // event is not logged.
  if (!isRestricted) openMenuSection(key);
}

function openMenuSection(key: Menu): void {
  // The table is partial: a key without an action gets the toast below and no event.
  const action = actions[key];
  if (action) {
    // Logged before opening, so the tap counts even if the user then closes the picker or declines
    // an alert.
    get(AnalyticsService).executeEvent(action.event, { service_name: key });
    void action.open();
  } else {
    showToastMessage(text('comingSoonMessage'));
  }
}

interface MenuAction {
  event: FireBaseEventName;
  /**
   * Plain functions and those that return a promise both fit, since the result is dropped.
   */
  open: () => unknown;
}

/**
 * Looks the service up at each call, so loading this module doesn't need it to be registered yet.
 * The borrowed type keeps a route and its arguments checked together.
 */
const push: NavigationService['pushRoute'] = (...page) => get(NavigationService).pushRoute(...page);

/**
 * The functions named here are declared further down, which works because function declarations
 * are hoisted; turned into constants below the table, they would fail while the module loads.
 */
const actions: Readonly<Partial<Record<Menu, MenuAction>>> = {
  [Menu.faq]: { event: 'serviceClick', open: () => push('/home/faqPage') },
  [Menu.guides]: { event: 'serviceClick', open: openGuides },
  [Menu.locator]: { event: 'serviceClick', open: () => push('/home/locator') },
  [Menu.bookAService]: { event: 'serviceClick', open: () => openBookService() },
  [Menu.clientCare]: { event: 'serviceClick', open: callClientCare },
  [Menu.roadsideAssistance]: { event: 'serviceClick', open: () => startRoadsideAssistance('homeRoadAssistMeClick') },
  [Menu.bookTestDrive]: { event: 'serviceClick', open: () => push('/home/bookTestDrive') },
  [Menu.tradeIn]: { event: 'serviceClick', open: () => push('/home/tradeInRequest') },
  [Menu.accessories]: { event: 'onlineStoreClick', open: openAccessories },
  [Menu.exploreAccessories]: { event: 'serviceClick', open: exploreAccessories },
  [Menu.collection]: { event: 'onlineStoreClick', open: openCollection },
  [Menu.newStore]: { event: 'onlineStoreClick', open: () => openStock('new') },
  [Menu.approvedStore]: { event: 'onlineStoreClick', open: () => openStock('approved') },
  [Menu.orderHistory]: { event: 'onlineStoreClick', open: openOrderHistory },
  [Menu.remote]: { event: 'featuredAppsClick', open: () => openFeaturedAppForMenu(Menu.remote) },
  [Menu.virava]: { event: 'featuredAppsClick', open: () => openFeaturedAppForMenu(Menu.virava) },
  [Menu.zovir]: { event: 'featuredAppsClick', open: () => openFeaturedAppForMenu(Menu.zovir) },
};

/** Who has several vehicles first says for which. */
async function openGuides(): Promise<void> {
  const { cars, currentCar } = get(UserDataCubit).state.user;
  // With no vehicle or just one there is nothing to choose, so neither of the two guides events is
  // logged.
  if (cars.length < 2) return void push('/home/guides', currentCar);
  get(AnalyticsService).executeEvent('guidesScreenViewed');
  const vehicle = await showVehiclePicker({ vehicles: cars, selected: currentCar, title: text('guides') });
  // The picker was closed without a choice: the user stays where they were.
  if (!vehicle) return;
  get(AnalyticsService).executeEvent('guidesScreenVehicleSelected', vehicleModelParams(vehicle.model?.family));
  await push('/home/guides', vehicle);
}

async function callClientCare(): Promise<void> {
  // The contacts below belong to the country, so it has to be known before they are read.
  if (!(await waitForAppCountry())) return;
  const contacts = get(LocationDataCubit).effectiveAppCountry?.contact ?? [];
  // Takes the first phone of the first contact whose code is 'care'. Given a 'sales' contact and
  // then a 'care' one with phones A and B, that is A. The empty lists keep the destructuring from
  // failing when the country, its contacts or the phones are missing.
  const [phone] = contacts.find(({ code }) => code === 'care')?.phones ?? [];
  await callPhoneNumber(phone ?? '');
}

async function openAccessories(): Promise<void> {
  if (!(await showEnglishServiceAlert('exploreAccessories', ['en', 'ar']))) return;
  const { cars, currentCar } = get(UserDataCubit).state.user;
  const what = { type: ProductType.accessories, title: text('accessoriesEnglish') };
  if (cars.length > 1) {
    // The vehicles are narrowed to those with the flag, so the list can be shorter than the user's
    // own, even empty.
    await push('/home/collectionCategory', { ...what, vehicles: cars.filter(car => car.buy_accessories) });
  } else {
    // Reached with one vehicle or none; without a current one the id is 0.
    await push('/home/productList', { ...what, id: currentCar?.id ?? 0 });
  }
}

/** No slip: the other way round than above, as agreed. Several vehicles lead straight to the current one's products. */
async function exploreAccessories(): Promise<void> {
  // Shares its alert key with openAccessories, but passes a shorter list of languages.
  if (!(await showEnglishServiceAlert('exploreAccessories', ['en']))) return;
  const { cars, currentCar } = get(UserDataCubit).state.user;
  const what = { type: ProductType.browseAccessories, title: text('exploreAccessories') };
  if (cars.length > 1) {
    // With two vehicles of which number 5 is current, the product list gets id 5. With a single
    // vehicle the branch below passes a list of one or none, depending on its `accessories` flag.
    await push('/home/productList', { ...what, id: currentCar?.id ?? 0 });
  } else {
    await push('/home/collectionCategory', { ...what, vehicles: cars.filter(car => car.accessories) });
  }
}

/** The first brand has one stock; the other has one for each family. */
function openStock(stock: 'new' | 'approved'): Promise<unknown> {
  // Either way the kind of stock travels with the route: 'new' becomes the page made by stockPage
  // here, and the origin 'newStockLocator' below.
  if (isVesmarBrand) return push('/home/newApprovedStoreLocator', stockPage(stock));
  return push('/carFamily', { origin: stock === 'new' ? 'newStockLocator' : 'approvedStockLocator' });
}

/**
 * Unlike the accessories, the collection takes no arguments, so the category page gets neither a
 * type nor vehicles.
 */
async function openCollection(): Promise<void> {
  if (await showEnglishServiceAlert('collection', ['en', 'ar'])) await push('/home/collectionCategory');
}

async function openOrderHistory(): Promise<void> {
  if (await showEnglishServiceAlert('orderHistory', ['en', 'ar'])) await push('/home/orderHistory');
}
