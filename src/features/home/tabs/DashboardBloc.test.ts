/*
 * Sends events to a real DashboardBloc and checks which path is shown afterwards. The services
 * come from the locator and are shared by all tests, so whatever a test changes in them lasts
 * until something resets it. The bloc is built anew for each test, and only the tour is a mock,
 * which the tests end by hand.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { homeSectionsFromJson } from '#data/models/menu.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { DashboardTab } from '#frame/navigation/tabs.ts';
import { registerServices } from '#frame/registerServices.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { DashboardBloc } from './DashboardBloc.ts';

// Has to precede registerServices, so that a service which reads `navigator` while it is
// registered finds this one.
vi.stubGlobal('navigator', { userAgent: '' });
registerServices();
let endTour: (isSeen: boolean) => void;
let dashboard: DashboardBloc;
/**
 * The promise stays open until a test calls endTour, which is set only once showTour has been
 * called.
 */
const showTour = vi.fn(() => new Promise<boolean>(resolve => (endTour = resolve)));

beforeEach(() => {
  messageStrip.hide();
  // One test sets this to true; left so, each tab tapped in the tests after it would lead to the
  // update screen.
  get(ForceUpdateStatus).isUpdateRequired = false;
  dashboard = new DashboardBloc({
    analytics: get(AnalyticsService),
    forceUpdate: get(ForceUpdateStatus),
    navigation: get(NavigationService),
    servicesMenu: get(ServicesMenuCubit),
    user: get(UserDataCubit),
    showTour,
  });
  // Each test starts on '/home', so a tap that is refused shows up as that path.
  get(NavigationService).goToRoute('/');
  get(NavigationService).goToRoute('/home');
});

/**
 * Adding an event returns before its handler is done. A timer fires only after the pending promise
 * callbacks, so their effects can be seen by then.
 */
const settled = () => new Promise(resolve => setTimeout(resolve));
const shownPath = () => get(NavigationService).currentPage?.path;

async function tap(tab: DashboardTab) {
  dashboard.add({ type: 'UpdateTabEvent', tab });
  await settled();
  return shownPath();
}

// Only a restricted entry looks at the vehicle, which is why the active one opens even with an
// unverified one. Disabled and pending both stay on '/home', but only pending shows a message.
// Null stands for a user without vehicles.
test.each([
  ['active', 'unverified', '/help'],
  ['inactive', 'verified', '/home'],
  ['restricted', 'verified', '/help'],
  ['restricted', 'demo', '/addCar'],
  ['restricted', 'unverified_before_grace', '/uploadDocumentPage'],
  ['restricted', 'rejected', '/uploadDocumentPage'],
  ['restricted', 'pending', '/home'],
  ['restricted', null, '/addCar'],
])('client care that is %s, with a vehicle that is %s, leads to %s', async (status, vehicleStatus, path) => {
  const entry = { id: 2, name: 'Client Care', key: 'client_care', status };
  const [section] = homeSectionsFromJson([{ id: 1, order: 0, name: 'Services', menu_items: [entry] }]);
  const cars = vehicleStatus ? [vehicleFromJson({ id: 5, status: vehicleStatus })] : [];
  get(ServicesMenuCubit).setMenuItems(section?.menu_items ?? []);
  get(UserDataCubit).setSignedInUser(7, { ...emptyUserProfile, id: 7, cars });
  expect(await tap('clientCare')).toBe(path);
  expect(messageStrip.state !== null).toBe(vehicleStatus === 'pending');
});

test('a tab keeps its pages until it is tapped while it is shown', async () => {
  get(NavigationService).pushRoute('/home/faqPage');
  // The taps run in this order: the first leaves the home tab, the second finds its FAQ page still
  // open, and the third, on the tab now shown, returns to its root.
  expect([await tap('more'), await tap('home'), await tap('home')]).toEqual(['/settings', '/home/faqPage', '/home']);
});

test('a required update is all that a tab leads to', async () => {
  get(ForceUpdateStatus).isUpdateRequired = true;
  expect(await tap('more')).toBe('/forceUpdate');
});

test.each([
  ['seen', true],
  ['impossible to show', false],
])('tabs wait for the tour, and react again after one that was %s', async (_, isSeen) => {
  dashboard.add({ type: 'ShowTutorialEvent' });
  // Besides proving that the tap is dropped, this gives the tour time to start, so that endTour is
  // set.
  expect(await tap('more')).toBe('/home');
  endTour(isSeen);
  await settled();
  expect(await tap('more')).toBe('/settings');
  expect(preferences.flag('dont_show_tutorial')).toBe(isSeen);
  // Preferences outlast a test, so the flag stored by the first row would otherwise still be there
  // in the second.
  await preferences.remove('dont_show_tutorial');
});

test('a tour that is asked for while one runs does not start', async () => {
  // The mock is shared, so calls from earlier tests would be counted too. The tour started here is
  // left running, which harms no other test because each has its own bloc.
  showTour.mockClear();
  dashboard.add({ type: 'ShowTutorialEvent' });
  dashboard.add({ type: 'ShowTutorialEvent' });
  await settled();
  expect(showTour).toHaveBeenCalledOnce();
});
