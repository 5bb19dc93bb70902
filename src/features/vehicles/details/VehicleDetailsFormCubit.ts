/*
 * Holds the details of one vehicle while they are edited, then checks and saves them. Edits
 * replace parts of the state, and save turns them, with the name and plate it is given, into one
 * request. That request goes through the user's cubit, which can compare it with the profile.
 * After success the vehicle is taken from the user's profile, its reminders are scheduled, and it
 * is emitted for the page to act on.
 */
import { format } from 'date-fns';
import { dequal } from 'dequal';
import { scheduleExpiryReminders } from '#blocks/reminders/expiryReminders.ts';
import type { MyVehiclesRepository, UpdateVehicleRequest } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { Cubit } from '#core/Cubit.ts';
import { calendarDay } from '#core/calendarDay.ts';
import { type CarPurchasedAsTypeOption, type CustomerTypeOption, RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { plainPlate, type ValidationResult, validatePlate } from '#frame/forms/validators.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** When a paper of the vehicle runs out. */
export interface Expiry {
  /** As the backend writes it, or "2027-03-07". */
  readonly day: string | null;
  readonly isReminderWanted: boolean;
}

export interface VehicleDetailsFormState {
  /**
   * Null when there is nothing wrong, which is also the start value, so a stored plate counts as
   * valid until it is edited.
   */
  readonly plateValidation: ValidationResult;
  readonly registration: Expiry;
  readonly insurance: Expiry;
  readonly customerType: CustomerTypeOption;
  readonly purchasedAs: CarPurchasedAsTypeOption;
  readonly status: RequestStatus;
  /** For one emission only. */
  readonly savedVehicle: UserVehicle | null;
}

/** What the user tells of one of his vehicles. Name and plate live in their fields until they are saved. */
export class VehicleDetailsFormCubit extends Cubit<VehicleDetailsFormState> {
  /**
   * The value savedVehicle returns to after its emission. If it stayed set, a later change would
   * look like another finished save.
   */
  protected override readonly oneShot = { savedVehicle: null };
  readonly #vehicle: UserVehicle;
  readonly #vehicles: MyVehiclesRepository;
  readonly #user: UserDataCubit;

  /**
   * Any customer type but "driver" opens as owner, and any purchase but "used" as new_vehicle.
   * Saving therefore sends a definite choice for both, even if the user touched neither.
   */
  constructor(vehicle: UserVehicle, vehicles: MyVehiclesRepository, user: UserDataCubit) {
    super({
      plateValidation: null,
      registration: {
        day: vehicle.registration_expire_at,
        isReminderWanted: vehicle.registration_expiry_reminder,
      },
      insurance: {
        day: vehicle.insurance_expire_at,
        isReminderWanted: vehicle.insurance_expiry_reminder,
      },
      customerType: vehicle.customer_type === 'driver' ? 'driver' : 'owner',
      purchasedAs: vehicle.purchased_as === 'used' ? 'used' : 'new_vehicle',
      status: RequestStatus.notRequested,
      savedVehicle: null,
    });
    this.#vehicle = vehicle;
    this.#vehicles = vehicles;
    this.#user = user;
  }

  change(
    changes: Partial<Pick<VehicleDetailsFormState, 'registration' | 'insurance' | 'customerType' | 'purchasedAs'>>,
  ): void {
    this.emit(this.copy(changes));
  }

  checkPlate(plate: string): void {
    this.emit(this.copy({ plateValidation: validatePlate(plate) }));
  }

  /** Does nothing while the form shows a fault. */
  async save(name: string, plate: string): Promise<void> {
    const { registration, insurance, customerType, purchasedAs, plateValidation, status } = this.state;
    // A missing day is a fault only where a reminder is wanted; without one, the day may stay
    // empty.
    const hasFault = plateValidation || lacksDay(registration) || lacksDay(insurance);
    if (hasFault || status === RequestStatus.requesting) return;
    this.emit(this.copy({ status: RequestStatus.requesting }));
    // The stored plate is kept for comparison, so that an untouched one is sent back exactly as it
    // came and only an edited one is reduced by plainPlate.
    const { id, plate: stored } = this.#vehicle;
    const details: UpdateVehicleRequest = {
      id,
      name,
      plate: plate === stored ? plate : plainPlate(plate),
      registration_expire_at: dateTimeOf(registration.day),
      insurance_expire_at: dateTimeOf(insurance.day),
      customer_type: customerType,
      purchased_as: purchasedAs,
      insurance_expiry_reminder: insurance.isReminderWanted,
      registration_expiry_reminder: registration.isReminderWanted,
    };
    // The second function looks for the sent details in a profile, which lets a change count as
    // made though its answer was lost. Both sides pass through detailsOf, because the backend
    // writes the same facts differently: a null name equals an empty one, and
    // "2027-05-20T00:00:00.000Z" equals the day sent as "2027-05-20 00:00:00.000".
    const result = await this.#user.confirm(
      () => this.#vehicles.updateCarInfo(details),
      ({ cars }) => cars.some(car => car.id === id && dequal(detailsOf(car), detailsOf(details))),
      { takeOver: this.#user.takeOverVehicle },
    );
    // The toast does not depend on the page still being there. With no savedVehicle emitted the
    // form stays open, its values untouched.
    if (!result.ok) {
      showToastMessage(result.failure.message);
      this.emit(this.copy({ status: RequestStatus.completedWithFailure }));
      return;
    }
    // The status remains requesting until the reminders are scheduled, so the page does not close
    // before that.
    const savedVehicle = await this.#finish();
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, savedVehicle }));
  }

  async #finish(): Promise<UserVehicle> {
    const { cars } = this.#user.state.user;
    // The profile's copy carries the saved dates. The vehicle the form began with serves only if
    // the list lacks it.
    const vehicle = cars.find(({ id }) => id === this.#vehicle.id) ?? this.#vehicle;
    // A sole vehicle becomes the current one; with two or more, the user's present choice is left
    // alone.
    if (cars.length === 1) this.#user.selectCurrentVehicle(vehicle);
    await scheduleExpiryReminders(vehicle);
    return vehicle;
  }
}

/** What the form tells, however the backend writes it. */
const detailsOf = (vehicle: UserVehicle | UpdateVehicleRequest) => [
  vehicle.name ?? '',
  plainPlate(vehicle.plate ?? ''),
  calendarDay(vehicle.registration_expire_at ?? null),
  calendarDay(vehicle.insurance_expire_at ?? null),
  vehicle.customer_type,
  vehicle.purchased_as,
  vehicle.insurance_expiry_reminder,
  vehicle.registration_expiry_reminder,
];

/** A reminder needs something to remind of. */
export const lacksDay = ({ day, isReminderWanted }: Expiry): boolean => isReminderWanted && !calendarDay(day);

/**
 * Writes a day as the request needs it, with a time down to the millisecond. Without a day it
 * gives undefined, not null.
 */
function dateTimeOf(text: string | null): string | undefined {
  const day = calendarDay(text);
  return day ? format(day, 'yyyy-MM-dd HH:mm:ss.SSS') : undefined;
}
