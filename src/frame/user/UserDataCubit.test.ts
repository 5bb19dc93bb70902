/*
 * Takes a holder through sign-ins, changes and late replies, and checks the user it then shows.
 * The repository is cut down to `fetchUserRequest`, or to nothing where no user is asked for,
 * while the preferences are the real ones over a plugin that refuses to store. Preferences and
 * state store keep their memory from test to test, so a new holder may start from the user that
 * the former test left. That is why a test signs in before it looks at anything.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { emptyUserProfile, type UserProfile } from '#data/models/user.ts';
import { type UserVehicle, vehicleFromJson } from '#data/models/vehicle.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { UserDataCubit } from './UserDataCubit.ts';
import type { UserRepository } from './UserRepository.ts';

// A full device: what the user chooses counts until the app ends.
const set = async () => {
  throw new Error('No room.');
};
// `set` is looked up at the call, since vitest moves `vi.mock` above its declaration. The
// rejection becomes a plain false in `preferences.set`, after the value is already in memory.
vi.mock('@capacitor/preferences', () => ({ Preferences: { set: () => set(), remove: async () => {} } }));

const [first, second] = [vehicleFromJson({ id: 11 }), vehicleFromJson({ id: 12 })];
const interest = (id: number) => ({ id, name: `${id}`, type: 'general', isSelected: false }) as const;

const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);

let holder: UserDataCubit;
const signIn = (profile: Partial<UserProfile>) => holder.setSignedInUser(7, { ...emptyUserProfile, id: 7, ...profile });
const user = () => holder.state.user;

beforeEach(async () => {
  // The choice lives in the memory of the preferences, not in the holder, so a new holder alone
  // would still find the former one.
  await preferences.remove('selected_car');
  holder = new UserDataCubit({} as UserRepository, () => null);
});

test('the vehicle chosen last is the current one as long as it is there', async () => {
  signIn({ cars: [first, second] });
  expect(user().currentCar?.id).toBe(11);
  holder.selectCurrentVehicle(second);
  signIn({ cars: [first, second] });
  expect(user().currentCar?.id).toBe(12);
  // Vehicle 12 was second in the list shown so far. The new list has nothing in that place, so the
  // first one, 11, becomes current and is stored as the choice.
  signIn({ cars: [first] });
  expect([user().currentCar?.id, preferences.integer('selected_car')]).toEqual([11, 11]);
});

test('somebody without a vehicle drives the model that interests him, until he adds his own', () => {
  const model = { id: 90 } as UserProfile['model'];
  signIn({ kind: 'demo', model });
  expect(user().currentCar).toMatchObject({ id: 90, status: 'demo' });
  holder.addUserVehicle(first);
  expect(user()).toMatchObject({ kind: 'regular', cars: [{ id: 11 }], currentCar: { id: 11 } });
  // The model stays in the profile while he has a vehicle, and the kind is worked out anew from
  // the list: one vehicle makes him regular, none makes him demo again.
  holder.removeUserVehicle(first);
  expect(user()).toMatchObject({ kind: 'demo', cars: [] });
});

test('who prefers not to share his interests has answered, and any change lowers the session flag', () => {
  signIn({ general_interests: [interest(1)] });
  expect(user().general_interests.map(({ id }) => id)).toEqual([1]);
  holder.setSessionTimeOut(true);
  // This change doesn't name the flag. It falls back to the value in the holder's `oneShot`, as it
  // would with another change of the user.
  holder.setEmailConfirmedAt('2027-01-02');
  expect(holder.state.isSessionTimeOut).toBe(false);
});

test('what the backend was asked for before the last change undoes nothing', async () => {
  const answers: ((cars: UserVehicle[]) => void)[] = [];
  const fetchUserRequest = () =>
    new Promise(resolve => answers.push(cars => resolve(success({ ...emptyUserProfile, id: 7, cars }))));
  holder = new UserDataCubit({ fetchUserRequest } as unknown as UserRepository, () => null);
  signIn({ cars: [first, second] });

  // Not awaited: the request has to be still open while the removal below is confirmed.
  const refreshed = holder.refreshSignedInUser();
  const takeOver = () => holder.removeUserVehicle(first);
  await holder.confirm(
    async () => success(undefined),
    () => false,
    { takeOver },
  );
  answers[0]?.([first, second]);
  // The first reply was asked for before the removal and still lists 11. It is dropped and the
  // user is asked for again, so the second request is the sign to wait for.
  await vi.waitUntil(() => answers.length === 2);
  expect(user().cars).toEqual([second]);
  answers[1]?.([{ ...second, name: 'Newer' }]);
  expect(await refreshed).toBe(true);
  expect(user().cars).toEqual([{ ...second, name: 'Newer' }]);
});

test('what is booked stays when a change answers the user or a vehicle without it', async () => {
  const booked = vehicleFromJson({ id: 11, services: [{ id: 5 }] });
  const services = () => user().cars[0]?.services?.map(({ id }) => id);
  signIn({ cars: [booked] });
  // `first` comes without services, so those of the vehicle with the same id, 11, are carried over
  // from the state. The terms version is simply replaced.
  holder.takeOverUser({ ...emptyUserProfile, id: 7, terms_version: 2, cars: [first] });
  expect([user().terms_version, services()]).toEqual([2, [5]]);
  holder.takeOverVehicle({ ...first, name: 'Newer' });
  expect([user().cars[0]?.name, services()]).toEqual(['Newer', [5]]);
  // Only who has just signed in has to be asked for as a whole.
  expect(holder.isUpToDate).toBe(true);
  // A sign-in carries nothing over. One vehicle without services is enough for the user to count
  // as not fully told; with an empty list he would count as up to date.
  signIn({ cars: [first] });
  expect(holder.isUpToDate).toBe(false);
});

test('a user who was out of reach at the start is caught up with, and his messages are counted anew', async () => {
  const counts: (number | null)[] = [];
  const answers = [lost, lost, success({ ...emptyUserProfile, id: 7, first_name: 'Layla', unread_count: 4 })];
  const fetchUserRequest = async () => answers.shift() ?? lost;
  holder = new UserDataCubit(
    { fetchUserRequest } as never,
    () => null,
    now => counts.push(now.unread_count),
  );
  signIn({ unread_count: 3 });
  expect(await holder.restore('7')).toBe(lost);
  // `restore` has used up the first failure. The visits take the other two answers, a failure and
  // then Layla with 4 messages. The failures add no count, so 4 follows directly on the 3 from the
  // sign-in.
  for (let visit = 0; visit < 3; visit++) await holder.catchUp();
  expect([user().first_name, counts, answers]).toEqual(['Layla', [3, 4], []]);
});

test('a vehicle loses its own pictures and nothing that has changed since', () => {
  signIn({ cars: [{ ...first, name: 'Newer', phone_image_url: 'own.jpg' }] });
  // Only the id of the vehicle passed in is used. The name comes from the state, so the older copy
  // can't bring its own back.
  holder.updateUserVehicle(first);
  expect(user().cars).toEqual([{ ...first, name: 'Newer' }]);
});
