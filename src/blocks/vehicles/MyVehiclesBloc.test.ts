/*
 * Tests the garage together with the real user cubit, navigation, repository and booked services,
 * while ask stands for the backend. Each test calls start to build a new set, sends events through
 * send, and compares what the garage shows with what the app holds as the user's vehicles. Two
 * things steer the backend: ask answers the single request, and atBackend is the profile that a
 * renewed fetch of the user returns. Several tests let the two disagree, as happens when an answer
 * is lost on its way.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { failure, success } from '#core/Result.ts';
import { emptyUserProfile, type UserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { MyVehiclesBloc } from './MyVehiclesBloc.ts';
import { MyVehiclesRepository } from './MyVehiclesRepository.ts';

// Writing goes nowhere here, so what a test reads back is what the preferences module keeps in
// memory. That memory outlives a call of start.
vi.mock('@capacitor/preferences', () => ({ Preferences: { set: async () => {}, remove: async () => {} } }));
// There is no browser here to draw one.
vi.mock('#platform/pictureCache.ts', () => ({ renewPicture: async () => true }));

/**
 * Each call makes a new object, so vehicles in these tests are matched by their id: vehicle(2) in
 * an event means the second one of the profile, though it is another object.
 */
const vehicle = (id: number, rest = {}) => vehicleFromJson({ id, vin: `V${id}`, status: 'verified', ...rest });
const profile = (...ids: number[]): UserProfile => ({ ...emptyUserProfile, id: 7, cars: ids.map(id => vehicle(id)) });

/** What the backend answers next, and the user that it has. */
const ask = vi.fn();
/**
 * Read only when the user is fetched, so a test sets it before the event that leads there. It is
 * not reset between tests.
 */
let atBackend: UserProfile;
let user: UserDataCubit;
let navigation: NavigationService;
let garage: MyVehiclesBloc;

async function start(...ids: number[]) {
  const users = { fetchUserRequest: async () => success(atBackend) } as unknown as UserRepository;
  user = new UserDataCubit(users, () => null);
  navigation = new NavigationService();
  // The user is signed in before the garage is built, so the garage has to take over a user who is
  // already there and not just wait for changes.
  user.setSignedInUser(7, profile(...ids));
  const repository = new MyVehiclesRepository({ ask } as unknown as ApiClient);
  garage = new MyVehiclesBloc({
    repository,
    services: new BookedServices(repository, user),
    user,
    navigation,
    homeSections: { follow: async () => undefined } as unknown as HomeSectionsCubit,
    analytics: { executeEvent: () => undefined } as unknown as AnalyticsService,
  });
}

/**
 * Waits until no request is marked as running, then one more timer turn, so that steps which
 * follow the request, such as a change of page, are done before a test looks.
 */
async function send(event: Parameters<MyVehiclesBloc['add']>[0]) {
  garage.add(event);
  await vi.waitFor(() => expect(garage.state.requestType).toBeNull());
  await new Promise(resolve => setTimeout(resolve));
}

/**
 * The vehicle selected in the garage comes first, the app's current one second. They can differ.
 */
const shown = () => [garage.state.selectedCar?.id, user.state.user.currentCar?.id];

beforeEach(async () => {
  // The reset also drops answers and implementations that an earlier test left behind.
  ask.mockReset().mockResolvedValue(success(undefined));
  messageStrip.hide();
  // Otherwise the vehicle remembered by one test could become the current one in the next.
  await preferences.remove('selected_car');
});

// After the name come the ids, the deleted vehicle, the current one and the expected pair of
// shown. Deleting 2 of 1, 2, 3 moves on to 3, and deleting 3 starts again at 1. In the last row
// the garage moves from 2 to 3 while the app stays with 1.
test.each([
  ['the second of three, the third', [1, 2, 3], 2, 2, [3, 3]],
  ['the last one, the first', [1, 2, 3], 3, 3, [1, 1]],
  ['one that is not current, the current one stays', [1, 2, 3], 2, 1, [3, 1]],
])('after deleting %s is shown', async (_, ids, deleted, current, expected) => {
  await start(...ids);
  user.selectCurrentVehicle(vehicle(current));
  await send({ type: 'SelectCarEvent', vehicle: vehicle(deleted) });
  await send({ type: 'DeleteCarEvent', vehicle: vehicle(deleted) });
  expect(shown()).toEqual(expected);
  // What is remembered is the app's current vehicle, not the one selected in the garage: 1 in the
  // last row.
  expect(preferences.integer('selected_car')).toBe(expected[1]);
});

test('who chooses another vehicle while his current one is deleted keeps his choice', async () => {
  await start(1, 2, 3);
  // The choice is made inside the answer, which puts it after the request was sent and before the
  // garage learns of its success.
  ask.mockImplementation(async () => {
    user.selectCurrentVehicle(vehicle(3));
    return success(undefined);
  });
  await send({ type: 'DeleteCarEvent', vehicle: vehicle(1) });
  expect(user.state.user.currentCar?.id).toBe(3);
});

test('who deletes his only vehicle explores, and is led to add another one', async () => {
  await start(1);
  // The renewed profile has no vehicles but a model, and the garage shows that model as its only
  // card, with id 90 and the status demo.
  atBackend = { ...profile(), kind: 'demo', model: { id: 90 } as UserProfile['model'] };
  await send({ type: 'DeleteCarEvent', vehicle: vehicle(1) });
  expect(user.state.user.kind).toBe('demo');
  expect(garage.state.carList).toMatchObject([{ id: 90, status: 'demo' }]);
  expect(navigation.currentPage?.path).toBe('/addCar');
});

test('a card stays unfolded when the backend sends its vehicle anew', async () => {
  await start(1, 2);
  await send({ type: 'ExpandCarEvent', vehicle: vehicle(1), isExpanded: true });
  // The new object says nothing about being unfolded, so the garage has to carry that over by
  // itself.
  user.replaceUserVehicle(vehicle(1, { plate: 'D 48213' }));
  expect(garage.state.carList).toMatchObject([{ plate: 'D 48213', isExpand: true }, { isExpand: false }]);
});

test('who has gone elsewhere while his only vehicle is deleted stays there', async () => {
  await start(1);
  atBackend = profile();
  // The user leaves while the request is under way, so the way to /addCar must not be taken
  // afterwards.
  ask.mockImplementation(async () => {
    navigation.goToRoute('/settings');
    return success(undefined);
  });
  await send({ type: 'DeleteCarEvent', vehicle: vehicle(1) });
  expect([user.state.user.cars, navigation.currentPage?.path]).toEqual([[], '/settings']);
});

test('a vehicle that the backend keeps stays, and the user hears why', async () => {
  await start(1, 2);
  // The backend still has both vehicles, which makes the failure a real one. With a profile that
  // lacks the vehicle, the same failure counts as a success, as the last test shows.
  atBackend = user.state.user;
  ask.mockResolvedValue(failure({ message: 'Not now' }));
  await send({ type: 'DeleteCarEvent', vehicle: vehicle(1) });
  expect([user.state.user.cars.length, messageStrip.state]).toEqual([2, 'Not now']);
});

test.each([
  ['the changed vehicle', vehicle(2, { tablet_image_url: 'new' })],
  ['nothing', null],
])('a photo reaches its own vehicle when the backend answers %s', async (_, answer) => {
  await start(1, 2);
  // If the answer is null, the new picture can come only from this renewed profile.
  atBackend = { ...profile(1), cars: [vehicle(1), vehicle(2, { tablet_image_url: 'new' })] };
  ask.mockResolvedValue(success(answer));
  await send({ type: 'UploadCarPhotoEvent', vehicle: vehicle(2), photo: new File([], 'a.jpg') });
  expect(ask.mock.lastCall?.[0]).toMatchObject({ path: '/cars/2', query: { vin: 'V2', platform: 'android' } });
  expect(garage.state.carList.map(({ tablet_image_url }) => tablet_image_url)).toEqual([null, 'new']);
  // The photo was for vehicle 2, and the selection must not follow it there.
  expect(garage.state.selectedCar?.id).toBe(1);
});

test('a warranty can be asked for again after 48 hours, also when the app was closed meanwhile', async () => {
  const cars = [vehicle(1, { warranty_extendable: true }), vehicle(2, { warranty_extendable: true })];
  // Every call builds a new cubit and a new garage, like a restart of the app. Only the
  // preferences last from one call to the next.
  const isExtendable = async () => {
    await start();
    user.setSignedInUser(7, { ...profile(), cars });
    return garage.state.warrantyExtendableByCarId;
  };
  // Just the date is replaced. The real setTimeout is needed by send, which would otherwise wait
  // for ever.
  vi.useFakeTimers({ toFake: ['Date'] });
  expect(await isExtendable()).toEqual({ 1: true, 2: true });
  await send({ type: 'ExtendedWarrantyRequestedEvent', carId: 1 });
  expect(garage.state.warrantyExtendableByCarId).toEqual({ 1: false, 2: true });
  // 47.9 hours after the request the warranty is still held back. Another 0.2 make 48.1, which is
  // past the limit.
  vi.advanceTimersByTime(47.9 * 60 * 60 * 1000);
  expect(await isExtendable()).toEqual({ 1: false, 2: true });
  vi.advanceTimersByTime(0.2 * 60 * 60 * 1000);
  expect(await isExtendable()).toEqual({ 1: true, 2: true });
  vi.useRealTimers();
});

test('a cancelled service leaves its vehicle, and one in the calendar keeps the ids of its events', async () => {
  const services = [1, 2].map(id => ({ id, reference_number: `R${id}`, modifiable: true }));
  await start();
  const car = vehicle(1, { services });
  user.setSignedInUser(7, { ...profile(), cars: [car] });
  const [first, second] = car.services ?? [];
  // Stops with a clear message if reading the JSON dropped a service, and lets the compiler treat
  // both as present below.
  if (!first || !second) throw new Error('The vehicle has lost its services.');
  await send({ type: 'CancelBookingEvent', vehicle: car, appointment: first });
  expect(garage.state.selectedCar?.services).toEqual([second]);
  await send({ type: 'SaveCalendarEventIdsEvent', vehicle: car, appointment: second, eventIds: '7,8' });
  expect(garage.state.selectedCar?.services).toMatchObject([{ id: 2, event_id: '7,8' }]);
});

test('a cancelled service leaves its vehicle also when the answer was lost', async () => {
  await start();
  user.setSignedInUser(7, {
    ...profile(),
    cars: [vehicle(1, { services: [{ id: 1, reference_number: 'R1', modifiable: true }] })],
  });
  // The booking is already gone at the backend although the request reports a failure, so the user
  // hears of success and not of the lost connection.
  atBackend = { ...profile(), cars: [vehicle(1, { services: [] })] };
  ask.mockResolvedValue(failure({ message: 'No connection' }));
  const [car] = user.state.user.cars;
  const appointment = car?.services?.[0];
  if (!car || !appointment) throw new Error('The vehicle has lost its service.');
  await send({ type: 'CancelBookingEvent', vehicle: car, appointment });
  expect([garage.state.selectedCar?.services, messageStrip.state]).toEqual([[], 'Booking is cancelled successfully']);
});

test('a deleted vehicle leaves the garage to the next one also when the answer was lost', async () => {
  await start(1, 2, 3);
  await send({ type: 'SelectCarEvent', vehicle: vehicle(2) });
  // The garage and the app both stand on the vehicle to be deleted, so both have to move on to 3.
  user.selectCurrentVehicle(vehicle(2));
  atBackend = profile(1, 3);
  ask.mockResolvedValue(failure({ message: 'No connection' }));
  await send({ type: 'DeleteCarEvent', vehicle: vehicle(2) });
  expect([shown(), messageStrip.state]).toEqual([[3, 3], 'Selected Vehicle has been deleted successfully']);
});
