import type * as v from 'valibot';
import type { Result } from '#core/Result.ts';
import type { CountryConfig } from '#data/models/country.ts';
import { flag, integer, reader, record, withDefault } from '#data/models/json.ts';
import { emptyUserProfile, type UserProfile, userProfile, userTypeOf } from '#data/models/user.ts';
import { demoVehicleOf, type UserVehicle } from '#data/models/vehicle.ts';
import type { ApiFailure } from '#frame/network/failures.ts';
import { type ChangeOptions, Mirror } from '#frame/network/Mirror.ts';
import { PersistedCubit } from '#frame/storage/PersistedCubit.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { storageTokens } from '#frame/storage/tokens.ts';

const userDataState = record('UserDataState', {
  /** -1 while nobody is signed in. */
  loggedInID: integer,
  user: userProfile,
  isSessionTimeOut: withDefault(flag, false),
});
export type UserDataState = v.InferOutput<typeof userDataState>;

const signedOut: UserDataState = {
  loggedInID: -1,
  user: emptyUserProfile,
  isSessionTimeOut: false,
};

/** The user as the backend knows him, and what the device keeps of him. */
interface UserSource {
  fetchUserRequest(userId: number | string, countryId: number | null): Promise<Result<UserProfile, ApiFailure>>;
  clearUserLocalData(): Promise<void>;
}

/** The signed-in user with his vehicles, for the whole app. */
export class UserDataCubit extends PersistedCubit<UserDataState> {
  protected override readonly oneShot = { isSessionTimeOut: false };
  readonly #repository: UserSource;
  readonly #appCountry: () => CountryConfig | null;
  readonly #takeOverCounts: (user: UserProfile) => void;
  readonly #mirror = new Mirror<UserProfile>({
    known: () => this.state.user,
    ask: () => this.#fetch(this.state.loggedInID),
    show: (user, isNews) => this.#show(user.id, user, isNews),
  });

  /** `takeOverCounts`: of his messages and his basket, whose own holders know better once the user is up to date. */
  constructor(
    repository: UserSource,
    appCountry: () => CountryConfig | null,
    takeOverCounts: (user: UserProfile) => void = () => undefined,
  ) {
    const write = ({ loggedInID, user }: UserDataState) => ({ loggedInID, user });
    super({ token: storageTokens.user, initial: signedOut, read: reader(userDataState), write });
    this.#repository = repository;
    this.#appCountry = appCountry;
    this.#takeOverCounts = takeOverCounts;
  }

  get isSignedIn(): boolean {
    return this.state.loggedInID > 0;
  }

  /** Whether the user has been told as a whole: only who is asked for him says by silence that nothing is booked. */
  get isUpToDate(): boolean {
    return this.#mirror.freshness.isKnown;
  }

  /** Takes over a user who has just signed in. */
  setSignedInUser(loggedInID: number, profile: UserProfile): void {
    this.#mirror.freshness.note(profile.cars.every(({ services }) => services));
    this.#show(loggedInID, profile, true);
  }

  /** At the start, the device knows the user as he was last time, or only by his id. */
  restore(id: string): Promise<Result<UserProfile, ApiFailure>> {
    this.#mirror.freshness.note(false);
    return this.#mirror.load(() => this.#fetch(id));
  }

  /** Answers whether the backend sent the user anew. */
  async refreshSignedInUser(): Promise<boolean> {
    return this.isSignedIn && (await this.#mirror.load()).ok;
  }

  /** Asks for the user once more if he is out of date. */
  async catchUp(): Promise<void> {
    if (this.isSignedIn) await this.#mirror.catchUp();
  }

  /**
   * Sends a change of what the user has; see `Mirror`. `findDone` answers what shows in his data that it was made.
   */
  confirm<Answer, Done>(
    send: () => Promise<Result<Answer, ApiFailure>>,
    findDone: (now: UserProfile, before: UserProfile) => Done | false | undefined,
    options?: ChangeOptions<Answer>,
  ): Promise<Result<Answer | Done, ApiFailure>> {
    return this.#mirror.change(send, findDone, options);
  }

  takeOverUser = (user: UserProfile): void => this.#change(user);

  selectCurrentVehicle({ id }: UserVehicle): void {
    void preferences.set('selected_car', id);
    this.#change({});
  }

  addUserVehicle(vehicle: UserVehicle): void {
    this.#changeVehicles([...this.state.user.cars.filter(({ id }) => id !== vehicle.id), vehicle]);
  }

  /** Some replies keep the changed vehicle to themselves. */
  takeOverVehicle = (changed: UserVehicle | null): unknown =>
    changed ? this.replaceUserVehicle(changed) : this.refreshSignedInUser();

  /**
   * Only forgets the vehicle's own pictures, whatever its name says: `replaceUserVehicle` takes a changed one over.
   * What else has changed since the caller got it stays.
   */
  updateUserVehicle({ id }: UserVehicle): void {
    const vehicle = this.state.user.cars.find(car => car.id === id);
    if (vehicle) this.replaceUserVehicle({ ...vehicle, phone_image_url: null, tablet_image_url: null });
  }

  replaceUserVehicle(vehicle: UserVehicle): void {
    this.#changeVehicles(this.state.user.cars.map(car => (car.id === vehicle.id ? vehicle : car)));
  }

  removeUserVehicle(vehicle: UserVehicle): void {
    this.#changeVehicles(this.state.user.cars.filter(({ id }) => id !== vehicle.id));
  }

  setEmailConfirmedAt = (email_confirmed_at: string): void => this.#change({ email_confirmed_at });
  setPhoneConfirmedAt = (phone_confirmed_at: string): void => this.#change({ phone_confirmed_at });

  setSessionTimeOut(isSessionTimeOut: boolean): void {
    this.emit(this.copy({ isSessionTimeOut }));
  }

  async resetSignedOutUser(): Promise<void> {
    this.emit(this.copy(signedOut));
    await this.#repository.clearUserLocalData();
  }

  #show(loggedInID: number, profile: UserProfile, isNews: boolean): void {
    if (isNews) this.#takeOverCounts(profile);
    this.emit(this.copy({ loggedInID, user: this.#withCurrentCar(profile) }));
  }

  #fetch = (id: number | string) => this.#repository.fetchUserRequest(id, this.#appCountry()?.id ?? null);

  #changeVehicles(cars: readonly UserVehicle[]): void {
    this.#change({ cars, kind: userTypeOf({ cars }) });
  }

  /** Replies to changes may leave out what is booked. */
  #change(changes: Partial<UserProfile>): void {
    const { user } = this.state;
    const servicesOf = ({ id }: UserVehicle) => user.cars.find(car => car.id === id)?.services ?? null;
    const next = { ...user, ...changes };
    const cars = next.cars.map(car => ({ ...car, services: car.services ?? servicesOf(car) }));
    this.emit(this.copy({ user: this.#withCurrentCar({ ...next, cars }) }));
  }

  #withCurrentCar = (profile: UserProfile): UserProfile => ({
    ...profile,
    currentCar: this.#resolveCurrentCar(profile),
  });

  /**
   * The vehicle chosen last. Where it has gone, the one after it, else the first. Somebody without one drives the model
   * that interests him.
   */
  #resolveCurrentCar({ cars, model }: UserProfile): UserVehicle | null {
    const isSelected = ({ id }: UserVehicle) => id === preferences.integer('selected_car');
    const selected = cars.find(isSelected);
    if (selected) return selected;
    const car = cars[this.state.user.cars.findIndex(isSelected)] ?? cars[0] ?? (model && demoVehicleOf(model));
    if (car) void preferences.set('selected_car', car.id);
    return car;
  }
}
