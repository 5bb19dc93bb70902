/*
 * Runs the bloc for adding a car against a faked backend, with a real user cubit, so that the
 * effect on the user's vehicles is tested too. Each test sends events through `settled` and looks
 * at the state they leave. Covered are the outcomes of a check, the faults found before any
 * request, the choice of the current vehicle, and a vehicle that was added although its answer was
 * lost.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { failure, success } from '#core/Result.ts';
import { photoOf } from '#data/models/photo.ts';
import { emptyUserProfile, type UserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import type { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import type { ApiFailure } from '#frame/network/failures.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { AddCarBloc, type AddCarState } from './AddCarBloc.ts';

/**
 * Passes the format check. The vehicle below bears the same number, by which the bloc recognises
 * it among the user's cars.
 */
const vin = 'ZVM00000000000001';
const vehicle = vehicleFromJson({ id: 9, vin, owner: true });
/**
 * The message repeats the code, so the bloc passes it on as it is. Only the general text for a
 * failed request is replaced by a text chosen by the code.
 */
const refusal = (code: string): ApiFailure => ({ kind: 'vinLookup', code, message: code, family: null, url: null });
/**
 * Any kind but `vinLookup` ends as failed and asks the user nothing.
 */
const offline: ApiFailure = { kind: 'server', code: null, message: 'offline' };
const photo = photoOf(new File(['x'], 'card.jpg', { type: 'image/jpeg' }), 'gallery');

const backend = { checkVin: vi.fn(), registerVehicleWithCard: vi.fn() };
const home = { follow: vi.fn() };
const fetchUserRequest = vi.fn();
let user: UserDataCubit;
/**
 * The profile as the backend has it, which may run ahead of what the app knows.
 */
let atBackend: UserProfile;
let addCar: AddCarBloc;

beforeEach(() => {
  // Takes away the answers given to the mocks as well, so the defaults must be set after it.
  vi.resetAllMocks();
  backend.checkVin.mockResolvedValue(success(undefined));
  backend.registerVehicleWithCard.mockResolvedValue(success(vehicle));
  atBackend = { ...emptyUserProfile, id: 7, kind: 'demo' };
  // Reads the profile when asked, not now, so a test can change it halfway.
  fetchUserRequest.mockImplementation(async () => success(atBackend));
  user = new UserDataCubit({ fetchUserRequest } as unknown as UserRepository, () => null);
  user.setSignedInUser(7, atBackend);
  addCar = new AddCarBloc({
    vehicles: backend as unknown as MyVehiclesRepository,
    user,
    homeSections: home as unknown as HomeSectionsCubit,
  });
});

/**
 * Sends the events without waiting between them. The last emission is the one that carries the
 * outcome, so it can still be read from the returned state.
 */
async function settled(...events: Parameters<AddCarBloc['add']>[0][]): Promise<AddCarState> {
  for (const event of events) addCar.add(event);
  // The answers are there already, so all is done in the next turn.
  await new Promise(resolve => setTimeout(resolve));
  return addCar.state;
}

/**
 * Here and below, `as const` keeps the event's name a literal, which the union of events needs.
 */
const type = (typed: string) => ({ type: 'ChassisNumberChangedEvent', vin: typed }) as const;
const attach = { type: 'CardSelectedEvent', card: { front: photo, back: photo } } as const;
const check = { type: 'CheckVehicleEvent', isCardNeeded: true } as const;

test.each([
  ['an accepted number', null, { outcome: { type: 'accepted' } }],
  [
    'an unreadable one',
    refusal('Unprocessable vin'),
    { outcome: { type: 'unreadable' }, vinError: 'Unprocessable vin' },
  ],
  ['an unknown one', refusal('Not Found'), { outcome: { type: 'questioned', refusal: { code: 'Not Found' } } }],
  [
    'an unknown one that only a code tells of',
    { ...refusal('Not Found'), message: 'Request Failed' },
    { outcome: { refusal: { message: expect.stringContaining('not found in our system') } } },
  ],
  ['a taken one', refusal('invalid_vin'), { outcome: { type: 'questioned', refusal: { code: 'invalid_vin' } } }],
  ['no connection', offline, { outcome: { type: 'failed', message: 'offline' } }],
])('%s has its own outcome', async (_, answer, expected) => {
  // Null keeps the default answer, which accepts the number.
  if (answer) backend.checkVin.mockResolvedValue(failure(answer));
  expect(await settled(type(vin), attach, check)).toMatchObject(expected);
});

test('nothing is asked about a number that is wrong, lacks its card or is the user’s own', async () => {
  // The card is complete here, so only the number can have stopped the check.
  expect(await settled(type('ZVM1'), attach, check)).toMatchObject({ vinError: 'Invalid Chassis Number' });
  // Half a card fails both ways: it is incomplete where a card is needed, and it is a half where
  // none is.
  const front = { type: 'CardSelectedEvent', card: { front: photo, back: null } } as const;
  for (const isCardNeeded of [true, false]) {
    const state = await settled(type(vin), front, { ...check, isCardNeeded });
    expect(state).toMatchObject({ vinError: null, cardError: expect.any(String) });
  }
  // From here the user owns the number. The card must be completed first, as its fault would end
  // the check before the user's cars are looked at.
  user.addUserVehicle(vehicle);
  const told = vi.fn();
  // A check first emits its cleared faults without an outcome; those emissions are left out.
  addCar.subscribe(({ outcome }) => outcome && told(outcome.type));
  // A failed check does not leave the status at requesting, so the second one is not ignored.
  await settled(attach, check, check);
  // Told again at each try.
  expect(told.mock.calls).toEqual([['failed'], ['failed']]);
  expect(backend.checkVin).not.toHaveBeenCalled();
});

test('the first vehicle makes an owner of an explorer, the next one stays behind it', async () => {
  // Adding needs neither a check before it nor a card.
  await settled(type(vin), { type: 'AddVehicleEvent' });
  expect(user.state.user).toMatchObject({ kind: 'regular', cars: [vehicle], currentCar: vehicle });
  // Another id makes it a second vehicle, although the number is the same. With two cars in the
  // list the bloc no longer selects the new one, so 9 stays current.
  backend.registerVehicleWithCard.mockResolvedValue(success({ ...vehicle, id: 10 }));
  await settled({ type: 'AddVehicleEvent' });
  expect(user.state.user).toMatchObject({ cars: [{ id: 9 }, { id: 10 }], currentCar: { id: 9 } });
  // Once for each vehicle taken over.
  expect(home.follow).toHaveBeenCalledTimes(2);
});

// The number says how many questions about the user's profile fail before one is answered.
test.each([
  ['at once', 0],
  ['with the next try when nobody could ask', 1],
])('a vehicle that was added although its answer was lost is there %s', async (_, lostQuestions) => {
  const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false });
  // The vehicle arrives at the backend, but the app is told of a failure.
  backend.registerVehicleWithCard.mockImplementation(async () => {
    atBackend = { ...atBackend, kind: 'regular', cars: [vehicle] };
    return lost;
  });
  // The backend now calls the number taken. That alone would end as questioned, so the outcome
  // `added` shows that the user's own cars were looked at.
  backend.checkVin.mockResolvedValue(failure(refusal('invalid_vin')));
  // Holds for one call; the next one gets the profile with the vehicle.
  if (lostQuestions) fetchUserRequest.mockResolvedValueOnce(lost);
  let state = await settled(type(vin), attach, { type: 'AddVehicleEvent' });
  // The app does not know of the car yet, so the check passes the user's own list and goes on to
  // ask. The card attached before still counts.
  if (lostQuestions) state = await settled(check);
  expect(state).toMatchObject({ outcome: { type: 'added', vehicle } });
  expect(user.state.user).toMatchObject({ cars: [vehicle], currentCar: vehicle });
});
