/*
 * Supplies the arguments with which each page that can't do without them is opened. The type of
 * the table is derived from the route table and the argument types, so a missing line is a compile
 * error. Most entries are plain values; the others take a vehicle, an offer, a cart or an order
 * from the running app through the helpers at the end. Entries are functions, so nothing is asked
 * for until a page is about to open, when the user is signed in.
 */
import type { routeTable } from '#app/routeTable.tsx';
import { attachmentFromJson } from '#data/models/attachment.ts';
import { AttachmentType, ImagePickFrom } from '#data/models/enumerations.ts';
import { featuredAppFromJson } from '#data/models/featuredApp.ts';
import { newsItemFromJson } from '#data/models/news.ts';
import { notificationFromJson } from '#data/models/notification.ts';
import { photoOf } from '#data/models/photo.ts';
import { cartFromJson, productFromJson, storeOrdersFromJson } from '#data/models/store.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { get } from '#frame/locator.ts';
import type { RouteArgs } from '#frame/navigation/routeArgs.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { drawFilm } from './film.ts';

/**
 * Narrows the argument types to the paths that the route table really has.
 */
type BuiltPages = Pick<RouteArgs, keyof typeof routeTable>;
/**
 * Maps each path to itself, or to `never` if its arguments may be undefined, and then takes the
 * union, from which `never` drops out. `null` is not `undefined`, so a page opened with `null`,
 * such as `/home/guides`, still needs its line.
 */
type NeedsArguments = {
  [Path in keyof BuiltPages]: undefined extends BuiltPages[Path] ? never : Path;
}[keyof BuiltPages];

/**
 * What the tests open a page with. A new page that takes nothing needs no line here. The functions run inside the app,
 * signed in as owner@example.com, and may ask its services.
 */
export const openedWith: { [Path in NeedsArguments]: () => RouteArgs[Path] | Promise<RouteArgs[Path]> } = {
  '/alertDetails': () => ({
    entry: notificationFromJson({
      id: 9306,
      data: {
        type: 'alert',
        message_title: 'Tyres',
        description: '<p>Check them <a href="https://example.com">cold</a>.</p>',
      },
      created_at: '2026-12-29',
    }),
  }),
  '/additionalCarInfo': ownVehicle,
  '/appAssist': () => ({ url: '/api/pages/roadside/case/unknown' }),
  '/camera': () => ({ kind: AttachmentType.vehicle }),
  '/contactDetails': () => ({
    contactInfo: {
      firstName: 'Layla',
      lastName: 'Haddad',
      email: 'layla@example.com',
      phoneNumber: '501234567',
      phoneCode: '971',
      country: null,
    },
    // Callbacks do nothing here: the pages are only looked at, and nobody waits for an answer.
    onChanged: () => undefined,
  }),
  '/carFamily': () => ({ origin: 'registration' }),
  '/interestPicker': () => ({
    type: 'general',
    items: ['Prefer not to share', 'Travel', 'Golf'].map((name, index) => ({
      id: index + 1,
      name,
      type: 'general',
      isSelected: index > 1,
    })),
    entryType: 'login',
  }),
  '/modelOfInterest': () => ({ screenType: 'selectModel' }),
  '/registrationSteps': () => ({ userType: 'regular' }),
  '/countryListSelectionPage': () => ({ selectedCountryId: 1, onSelected: () => undefined, showPhoneCodes: true }),
  '/forgotPasswordSecond': () => ({ email: 'owner@example.com', passwordToken: 'token' }),
  '/quick_registration': () => ({ email: 'invited@example.com', token: 'invitation' }),
  '/retrieveEmail': () => ({ onRetrieved: () => undefined }),
  '/successRetrieveEmail': () => ({ registered_email: 'owner@example.com', information: 'Please log in.' }),
  '/claimOffer': newestOffer,
  '/home/newsOffersDetails': async () => ({ item: await newestOffer() }),
  '/newsOffersDetails': async () => ({ item: await newestOffer() }),
  '/home/featuredApp': () => featuredAppFromJson({ id: 31, title: 'Remote', app_key: 'remote' }),
  '/home/guides': () => null,
  '/home/web_content_page': contentPage,
  '/web_content_coverage_level_page': contentPage,
  '/legalContent': () => ({
    title: 'Terms',
    content: { description: '<h2>Terms</h2><p>Use of the app.</p>', kind: null, version: 1 },
  }),
  '/myVehicles/edit_booking_service_page': async () => {
    // Read once, so that the appointment belongs to the very vehicle that is handed over with it.
    const vehicle = ownVehicle();
    const [appointment] = vehicle.services ?? [];
    // Stops with the reason, where the page would otherwise open without an appointment to edit. A
    // vehicle without a list of services ends here as well.
    if (!appointment) throw new Error('This user has booked no service.');
    return { vehicle, appointment };
  },
  '/OfflineBookingServiceSuccess': () => ({
    bookingId: 8101,
    reference: 'SR-260417',
    day: '2027-01-12',
    time: '09:30',
    vehicleLabel: 'Talven 2026',
    isOnline: true,
    email: '',
    centrePhone: '+97145550101',
    fromBookingFlow: true,
    calendarAllowed: true,
  }),
  '/multipleAttachmentsPreview': () => ({
    attachments: [1, 2].map(id => attachmentFromJson({ id, file_url: '/api/pictures/models/quenmoor-one.svg' })),
    onDelete: () => undefined,
  }),
  '/media_upload_page': () => ({
    media: { photos: [], video: null },
    onDone: () => undefined,
    onPhotoDeleted: () => undefined,
  }),
  '/extended_warranty_form': ownVehicle,
  '/preferredShowRoom': () => ({ onSelected: () => undefined }),
  '/saved_addresses': () => ({ selected: null, countryId: 1 }),
  '/address_form_page': () => ({ address: null, known: [] }),
  '/home/productList': () => ({ id: ownVehicle().id, type: 'accessories', title: 'Talven' }),
  '/productDetails': () => ({ id: 20011, type: 'collection', listName: 'Apparel' }),
  '/productPictures': () => ({
    name: 'Cap',
    pictures: ['whole', 'detail'].map(view => `/api/pictures/products/vesmar/cap-${view}.svg`),
    index: 0,
    onIndexChanged: () => undefined,
  }),
  '/order_summary_page': someCart,
  '/basket_list_page': someCart,
  '/order_success_screen': newestOrder,
  '/orderDetail': newestOrder,
  '/previewCameraImage': async () => ({ photo: await somePhoto() }),
  '/previewVideo': async () => ({ video: await drawFilm(1), isNew: true }),
  '/vehicleGalleryHome': ownVehicle,
  '/uploadDocumentPage': ownVehicle,
  '/videoFullScreen': () => ({ code: 'firstLook-o', link: null }),
  '/BrowserPage': webPage,
  '/extendWarranty': webPage,
  '/home/newApprovedStoreLocator': webPage,
  '/kvxWebView': webPage,
  '/trackYourOrder': webPage,
  '/warrantyTermsConditions': webPage,
};

/**
 * Reads what the app already holds, without a request, so entries can use it synchronously. If the
 * user has no car, a vehicle with the id -1 stands in.
 */
function ownVehicle() {
  return get(UserDataCubit).state.user.cars[0] ?? vehicleFromJson({ id: -1 });
}

/**
 * Asks the server anew for one fixed offer. If that fails, an item read from an empty object keeps
 * the page opening, in contrast to `newestOrder`, which throws.
 */
async function newestOffer() {
  const result = await get(ApiClient).ask({ method: 'GET', path: '/news_and_offers/701', read: newsItemFromJson });
  return result.ok ? result.value : newsItemFromJson({});
}

/**
 * Gives the cart as the server has it after loading, or an empty one if loading fails.
 */
async function someCart() {
  const cart = get(CartCubit);
  const cap = productFromJson({ id: 20050, product_title: 'Cap' });
  // Fills the cart only when it is empty. Two pages are opened with it, and the second one finds
  // the two caps of the first instead of adding two more.
  if (!cart.state.totalItems) await cart.add(cap, 'collection', 2);
  const result = await cart.load();
  return result.ok ? result.value : cartFromJson({});
}

/**
 * Takes the first order in the sequence the server sends. A failed request and an empty list both
 * throw, since the order pages have nothing to show without one.
 */
async function newestOrder() {
  const orders = await get(ApiClient).ask({ method: 'GET', path: '/order_histories', read: storeOrdersFromJson });
  if (!orders.ok || !orders.value[0]) throw new Error('This user has ordered nothing.');
  return orders.value[0];
}

/**
 * Shared by two routes that show the same kind of content. The vehicle is looked up at each call,
 * so it is the user's first car at that moment.
 */
function contentPage() {
  return { title: 'Extended warranty', contentId: 500, vehicle: ownVehicle() };
}

/**
 * Six routes open with this one address. It is a picture from the app's own server, so no outside
 * site has to answer.
 */
function webPage() {
  return { url: '/api/pictures/models/quenmoor-one.svg', title: 'Brochure', showNavigationBar: true };
}

/**
 * Wraps a fetched picture in a `File`, as a file chooser would deliver it. The type is copied from
 * the response, because a `File` doesn't derive one from its name.
 */
async function somePhoto() {
  const picture = await (await fetch('/api/pictures/models/quenmoor-one.svg')).blob();
  return photoOf(new File([picture], 'photo.svg', { type: picture.type }), ImagePickFrom.gallery);
}
