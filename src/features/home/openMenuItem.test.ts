/*
 * Taps menu entries of each kind and checks where they lead: a page with its arguments, a link
 * outside, a question or a message. The real services are registered once and shared by all tests,
 * so beforeEach puts country, language, stored consent and open dialogs back. The helper tap signs
 * a user in with given vehicles, opens one entry and boils the result down to an array. Only
 * outside links and analytics are replaced by recording functions, next to a stubbed navigator.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { countriesFromJson } from '#data/models/country.ts';
import { Menu, type MenuActionStatus } from '#data/models/enumerations.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { type UserVehicle, vehicleFromJson } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { registerServices } from '#frame/registerServices.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { currentTexts, setCurrentTexts } from '#l10n/texts.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { openMenuItem } from './openMenuItem.ts';

/**
 * Hoisted because vitest lifts vi.mock above the other statements, and its factory would otherwise
 * reach for a constant that is not yet set.
 */
const opened = vi.hoisted(() => vi.fn(async () => true));
vi.mock('#platform/links.ts', () => ({ openOutside: opened }));
vi.stubGlobal('navigator', { userAgent: '' });
registerServices();

/**
 * Spied on the registered instance itself, so calls are recorded and the real method does not run.
 */
const reported = vi.spyOn(get(AnalyticsService), 'executeEvent').mockImplementation(() => undefined);
/**
 * A timer fires only after the pending promise callbacks have run, so chains that wait for no
 * timer of their own are finished by then.
 */
const settled = () => new Promise(resolve => setTimeout(resolve));

/**
 * Only app_key ties this one to Menu.remote, as its title is in Arabic; the next has nothing but a
 * title, in unusual case. The model lists no app for zovir.
 */
const remote = { id: 31, title: 'التحكم عن بُعد', app_key: 'remote' };
const virava = { id: 32, title: 'vIrava' };
const model = { id: 1, name: 'Talven', year: 2026, featured_apps: [remote, virava] };
const vehicle = (id: number, rest = {}) =>
  vehicleFromJson({ id, model, status: 'verified', accessories: true, ...rest });
/**
 * The two differ in buy_accessories, which decides below which of them the accessories pages
 * receive.
 */
const first = vehicle(5, { buy_accessories: true });
const second = vehicle(6);

// The care contact has two numbers, the first with a space: "+971 2" is expected to be dialled as
// tel:+9712.
beforeEach(async () => {
  const [country] = countriesFromJson([
    {
      id: 1,
      code: 'AE',
      name: 'UAE',
      phone_codes: ['971'],
      buy_online: true,
      new_vehicle_url: 'https://store.example.com/ae/',
      rsa: 'no',
      contact: [
        { code: 'RSA', phones: ['+9711'] },
        { code: 'care', phones: ['+971 2', '+9713'] },
      ],
    },
  ]);
  if (country) await get(LocationDataCubit).setCurrentAppSelectedLocation(country);
  setCurrentTexts({ ...currentTexts(), locale: 'en' });
  // An agreement left from an earlier test would keep the question about English from appearing.
  await preferences.remove('alert_explore_accessories');
  messageStrip.hide();
  modals.dismiss();
  opened.mockClear();
  reported.mockClear();
});

/** Answers the page that opened with what it got, else the question, message or address. */
async function tap(key: Menu, cars: readonly UserVehicle[] = [first], status: MenuActionStatus = 'active') {
  const navigation = get(NavigationService);
  // Both steps bring each tap to the same start, so an outcome of "/home" means that no page was
  // opened.
  navigation.goToRoute('/');
  navigation.goToRoute('/home');
  get(UserDataCubit).setSignedInUser(7, { ...emptyUserProfile, id: 7, cars });
  openMenuItem({ id: 1, name: 'Entry', images: null, icon: null, key, status });
  await settled();
  const { currentPage } = navigation;
  // Links, questions and messages come before the page, since they leave the current page as it
  // was. The recorded calls are cleared between tests only, so after a link a second tap in the
  // same test would answer that link again.
  if (opened.mock.lastCall) return opened.mock.lastCall;
  // An answered dialog can stay in the list while it closes and must not count as a question.
  if (modals.state.some(({ isClosing }) => !isClosing)) return ['a question'];
  if (messageStrip.state) return [messageStrip.state];
  const args = currentPage && navigation.argsOf(currentPage);
  // Without arguments the array holds the path alone, which is how the tables below write it.
  return args === undefined ? [currentPage?.path] : [currentPage?.path, args];
}

/**
 * For each kind, the analytics event, or null where nothing is reported, then what tap answers.
 * The Record type forces a new kind to be listed here. zovir is reported although it ends in a
 * message.
 */
const everyKey: Record<Menu, [event: string | null, ...outcome: unknown[]]> = {
  home: [null, 'This feature is coming soon'],
  offers_and_news: [null, 'This feature is coming soon'],
  unknown: [null, 'This feature is coming soon'],
  faq: ['serviceClick', '/home/faqPage'],
  guides: ['serviceClick', '/home/guides', first],
  locator: ['serviceClick', '/home/locator'],
  book_a_service: ['serviceClick', '/home/bookService'],
  client_care: ['serviceClick', 'tel:+9712'],
  roadside_assistance: ['serviceClick', 'tel:+9711'],
  book_a_test_drive: ['serviceClick', '/home/bookTestDrive'],
  trade_in: ['serviceClick', '/home/tradeInRequest'],
  accessories: ['onlineStoreClick', '/home/productList', { type: 'accessories', title: 'Accessories', id: 5 }],
  browse_accessories: [
    'serviceClick',
    '/home/collectionCategory',
    { type: 'browseAccessories', title: 'Explore accessories', vehicles: [first] },
  ],
  collection: ['onlineStoreClick', '/home/collectionCategory'],
  new_menu: [
    'onlineStoreClick',
    '/home/newApprovedStoreLocator',
    { title: 'New Vehicles', url: 'https://store.example.com/ae/' },
  ],
  approved: [
    'onlineStoreClick',
    '/home/newApprovedStoreLocator',
    { title: 'Approved Used', url: '/api/pages/store/uae/en/approved/vesmar/' },
  ],
  order_history: ['onlineStoreClick', '/home/orderHistory'],
  remote: ['featuredAppsClick', '/home/featuredApp', expect.objectContaining({ id: 31 })],
  virava: ['featuredAppsClick', '/home/featuredApp', expect.objectContaining({ id: 32 })],
  zovir: ['featuredAppsClick', 'Content is unavailable at the moment. Please try again later'],
};

test.each(Object.values(Menu))('%s leads where it should, and is reported', async key => {
  const [event, ...outcome] = everyKey[key];
  expect(await tap(key)).toEqual(outcome);
  expect(reported.mock.calls).toEqual(event ? [[event, { service_name: key }]] : []);
});

test('client care without a number says so', async () => {
  const country = get(LocationDataCubit).effectiveAppCountry;
  // Only the contacts are taken away; beforeEach sets the full country again.
  if (country) await get(LocationDataCubit).setCurrentAppSelectedLocation({ ...country, contact: null });
  expect(await tap('client_care')).toEqual([expect.stringContaining('not available')]);
});

// A second vehicle swaps the pages of the two keys compared with the table above: accessories now
// opens the category page and browse_accessories the product list. The vehicle without
// buy_accessories is left out of the arguments.
test.each([
  ['accessories', '/home/collectionCategory', { type: 'accessories', title: 'Accessories', vehicles: [first] }],
  ['browse_accessories', '/home/productList', { type: 'browseAccessories', title: 'Explore accessories', id: 5 }],
] as const)('with two vehicles, %s leads to %s', async (key, ...page) => {
  expect(await tap(key, [first, second])).toEqual(page);
});

test('with two vehicles, guides are for the one that the user chooses', async () => {
  expect(await tap('guides', [first, second])).toEqual(['a question']);
  // The picker is answered with the vehicle itself, which then has to arrive as the argument of
  // the page.
  modals.answer(modals.state.at(-1)?.id ?? 0, second);
  await settled();
  const { currentPage, argsOf } = get(NavigationService);
  expect(currentPage && [currentPage.path, argsOf(currentPage)]).toEqual(['/home/guides', second]);
});

// An inactive entry goes nowhere. A restricted one leads to adding a vehicle, to its documents
// after a rejection, or to a message while the check is pending.
test.each([
  ['inactive', first, '/home'],
  ['restricted', null, '/addCar'],
  ['restricted', vehicle(7, { status: 'rejected' }), '/uploadDocumentPage'],
  [
    'restricted',
    vehicle(7, { status: 'pending' }),
    'Your vehicle ownership verification is still being processed. Once completed, your vehicle will be enabled.',
  ],
] as const)('an entry that is %s leads to what is missing: %#', async (status, car, outcome) => {
  expect((await tap('faq', car ? [car] : [], status))[0]).toBe(outcome);
  // An entry that did not open its own page must not be counted as used.
  expect(reported).not.toHaveBeenCalled();
});

// The status in the menu says restricted, but the vehicle held now is verified, and that decides.
test('a restricted entry opens once the vehicle is verified, though the menu is older', async () => {
  expect((await tap('faq', [first], 'restricted'))[0]).toBe('/home/faqPage');
});

// Arabic passes without a question for three of the keys, but not for browse_accessories, which
// asks in Arabic too.
test.each([
  ['accessories', 'ar', false],
  ['accessories', 'fr', true],
  ['browse_accessories', 'en', false],
  ['browse_accessories', 'ar', true],
  ['collection', 'ar', false],
  ['collection', 'ru', true],
  ['order_history', 'ar', false],
  ['order_history', 'ka', true],
] as const)('%s in "%s" first says that it is in English: %s', async (key, locale, isAsked) => {
  // Changes the language code alone; the texts stay as they were, so messages can still be
  // compared.
  setCurrentTexts({ ...currentTexts(), locale });
  expect((await tap(key))[0] === 'a question').toBe(isAsked);
});

// One consent covers both accessories entries, because after agreeing at the first the second
// opens at once.
test('who agreed today is not asked again until tomorrow', async () => {
  setCurrentTexts({ ...currentTexts(), locale: 'fr' });
  expect(await tap('accessories')).toEqual(['a question']);
  modals.answer(modals.state.at(-1)?.id ?? 0, true);
  await settled();
  expect(get(NavigationService).currentPage?.path).toBe('/home/productList');
  expect((await tap('browse_accessories'))[0]).toBe('/home/collectionCategory');
  const stamp = preferences.text('alert_explore_accessories') ?? '';
  // Local form with six decimals and no zone, unlike toISOString, which gives three and a Z.
  expect(stamp).toMatch(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{6}$/);
  // Moves the stored consent back a year, for example from 2026 to 2025, so the day has surely
  // changed without touching the clock.
  await preferences.set(
    'alert_explore_accessories',
    stamp.replace(/^\d{4}/, year => String(Number(year) - 1)),
  );
  expect(await tap('accessories')).toEqual(['a question']);
});
