import type * as v from 'valibot';
import { type Result, success } from '#core/Result.ts';
import type { CountryConfig } from '#data/models/country.ts';
import { flag, integer, reader, record, withDefault } from '#data/models/json.ts';
import { emptyUserProfile, type UserProfile, userProfile, userTypeOf } from '#data/models/user.ts';
import { demoVehicleOf, type UserVehicle } from '#data/models/vehicle.ts';
import { Freshness } from '#frame/network/Freshness.ts';
import { type ApiFailure, mayHaveBeenDone } from '#frame/network/failures.ts';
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
  /** Counts changes of the user and questions for him, so that the two can be put in order. */
  #turns = 0;
  #lastChange = 0;
  readonly #freshness = new Freshness();
  /** A slow backend may still do what has brought no answer. */
  #mayFollow = false;

  /** `takeOverCounts`: of his messages and his basket, whose own holders know better once the user is up to date. */
  constructor(
    repository: UserSource,
    appCountry: () => CountryConfig | null,
    takeOverCounts: (user: UserProfile) => void = () => undefined,
  ) {
    super({ token: storageTokens.user, initial: signedOut, read: reader(userDataState) });
    this.#repository = repository;
    this.#appCountry = appCountry;
    this.#takeOverCounts = takeOverCounts;
  }

  get isSignedIn(): boolean {
    return this.state.loggedInID > 0;
  }

  /** Takes over a user as the backend sent him. */
  setSignedInUser(loggedInID: number, profile: UserProfile): void {
    this.#freshness.note(true);
    this.#takeOverCounts(profile);
    this.#set({ loggedInID, user: this.#withCurrentCar(profile) });
  }

  /** At the start, the device knows the user as he was last time, or only by his id. */
  restore(id: string): Promise<Result<UserProfile, ApiFailure>> {
    this.#freshness.note(false);
    return this.#ask(id);
  }

  /** Answers whether the backend sent the user anew. */
  async refreshSignedInUser(): Promise<boolean> {
    return this.isSignedIn && (await this.#ask(this.state.loggedInID)).ok;
  }

  /** Waits for a request that the backend answers with the changed user, and takes him over. */
  async takeOverAnswer(request: Promise<Result<UserProfile, ApiFailure>>): Promise<Result<UserProfile, ApiFailure>> {
    const turn = ++this.#turns;
    const result = await request;
    if (result.ok && turn < this.#lastChange) await this.refreshSignedInUser();
    else if (result.ok) this.#set({ user: this.#withCurrentCar(result.value) }, turn);
    return result;
  }

  /** Asks for the user once more if he is out of date. */
  async catchUp(): Promise<void> {
    if (this.isSignedIn) await this.#freshness.renew(() => this.refreshSignedInUser());
  }

  /**
   * Waits for a request that changes what the user has. When only its answer was lost, his data tell whether it was
   * done: `findDone` answers what shows it, if anything. What was so before shows nothing.
   *
   * A refusal isn't the last word where an earlier try may have been done since, nor for a removal: what is gone already
   * counts as removed.
   */
  async confirm<Value, Done>(
    request: Promise<Result<Value, ApiFailure>>,
    findDone: (user: UserProfile) => Done | false | undefined,
    { isRefusalFinal = !this.#mayFollow } = {},
  ): Promise<Result<Value | Done, ApiFailure>> {
    const wasSo = Boolean(findDone(this.state.user));
    const result = await request;
    if (result.ok) return result;
    const isLost = mayHaveBeenDone(result.failure);
    if (wasSo || (isRefusalFinal && !isLost)) {
      // It may be refused because the app knows only how it was.
      if (!isLost) void this.refreshSignedInUser();
      return result;
    }
    if (isLost) this.#mayFollow = true;
    const done = (await this.refreshSignedInUser()) && findDone(this.state.user);
    if (!done) return result;
    this.#mayFollow = false;
    return success(done);
  }

  selectCurrentVehicle({ id }: UserVehicle): void {
    void preferences.set('selected_car', id);
    this.#set({ user: this.#withCurrentCar(this.state.user) });
  }

  addUserVehicle(vehicle: UserVehicle): void {
    this.#changeVehicles([...this.state.user.cars.filter(({ id }) => id !== vehicle.id), vehicle]);
  }

  /** Takes over what a change of a vehicle has answered. Some replies keep the vehicle, or its bookings, to themselves. */
  async takeOverVehicle(changed: UserVehicle | null): Promise<void> {
    if (!changed) return void (await this.refreshSignedInUser());
    const services = changed.services ?? this.state.user.cars.find(({ id }) => id === changed.id)?.services ?? null;
    this.replaceUserVehicle({ ...changed, services });
  }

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
    this.#set(signedOut);
    await this.#repository.clearUserLocalData();
  }

  async #ask(id: number | string): Promise<Result<UserProfile, ApiFailure>> {
    const turn = ++this.#turns;
    const result = await this.#repository.fetchUserRequest(id, this.#appCountry()?.id ?? null);
    // What was asked for before the last change tells of the past.
    if (result.ok && turn < this.#lastChange) return this.#ask(id);
    const wasKnown = this.#freshness.isKnown;
    this.#freshness.note(result.ok);
    if (result.ok && !wasKnown) this.setSignedInUser(result.value.id, result.value);
    else if (result.ok) this.#set({ user: this.#withCurrentCar(result.value) }, turn);
    return result;
  }

  #changeVehicles(cars: readonly UserVehicle[]): void {
    const { user } = this.state;
    this.#set({ user: this.#withCurrentCar({ ...user, cars, kind: userTypeOf({ cars }) }) });
  }

  #change(changes: Partial<UserProfile>): void {
    this.#set({ user: { ...this.state.user, ...changes } });
  }

  #set(changes: Partial<UserDataState>, turn = ++this.#turns): void {
    this.#lastChange = turn;
    this.emit(this.copy(changes));
  }

  #withCurrentCar = (profile: UserProfile): UserProfile => ({
    ...profile,
    currentCar: this.#resolveCurrentCar(profile),
  });

  /** The vehicle chosen last, else the first. Somebody without one drives the model that interests him. */
  #resolveCurrentCar({ cars, model }: UserProfile): UserVehicle | null {
    const [first] = cars;
    const selected = cars.find(({ id }) => id === preferences.integer('selected_car'));
    if (selected) return selected;
    const car = first ?? (model && demoVehicleOf(model));
    if (car) void preferences.set('selected_car', car.id);
    return car;
  }
}
