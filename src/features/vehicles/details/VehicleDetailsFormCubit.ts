import { format } from 'date-fns';
import { scheduleExpiryReminders } from '#blocks/reminders/expiryReminders.ts';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { Cubit } from '#core/Cubit.ts';
import { calendarDay } from '#core/calendarDay.ts';
import { type CarPurchasedAsTypeOption, type CustomerTypeOption, RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { plainPlate, type ValidationResult, validatePlate } from '#frame/forms/validators.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';

/** When a paper of the vehicle runs out. */
export interface Expiry {
  /** As the backend writes it, or "2027-03-07". */
  readonly day: string | null;
  readonly isReminderWanted: boolean;
}

export interface VehicleDetailsFormState {
  readonly plateValidation: ValidationResult;
  readonly registration: Expiry;
  readonly insurance: Expiry;
  readonly customerType: CustomerTypeOption;
  readonly purchasedAs: CarPurchasedAsTypeOption;
  readonly status: RequestStatus;
  /** Both are for one emission only. */
  readonly savedVehicle: UserVehicle | null;
  readonly message: string | null;
}

/** What the user tells of one of his vehicles. Name and plate live in their fields until they are saved. */
export class VehicleDetailsFormCubit extends Cubit<VehicleDetailsFormState> {
  protected override readonly oneShot = { savedVehicle: null, message: null };
  readonly #vehicle: UserVehicle;
  readonly #vehicles: MyVehiclesRepository;
  readonly #user: UserDataCubit;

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
      customerType: vehicle.customer_type?.toLowerCase() === 'driver' ? 'driver' : 'owner',
      purchasedAs: vehicle.purchased_as?.toLowerCase() === 'used' ? 'used' : 'new_vehicle',
      status: RequestStatus.notRequested,
      savedVehicle: null,
      message: null,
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
    const hasFault = plateValidation || lacksDay(registration) || lacksDay(insurance);
    if (hasFault || status === RequestStatus.requesting) return;
    this.emit(this.copy({ status: RequestStatus.requesting }));
    const result = await this.#vehicles.updateCarInfo({
      id: this.#vehicle.id,
      name,
      plate: plainPlate(plate),
      registration_expire_at: dateTimeOf(registration.day),
      insurance_expire_at: dateTimeOf(insurance.day),
      customer_type: customerType,
      purchased_as: purchasedAs,
      insurance_expiry_reminder: insurance.isReminderWanted,
      registration_expiry_reminder: registration.isReminderWanted,
    });
    if (!result.ok) {
      this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
      return;
    }
    const savedVehicle = await this.#takeOver(result.value);
    this.emit(this.copy({ status: RequestStatus.completedWithSuccess, savedVehicle }));
  }

  async #takeOver(changed: UserVehicle | null): Promise<UserVehicle> {
    await this.#user.takeOverVehicle(changed);
    const { cars } = this.#user.state.user;
    const vehicle = cars.find(({ id }) => id === this.#vehicle.id) ?? this.#vehicle;
    if (cars.length === 1) this.#user.selectCurrentVehicle(vehicle);
    await scheduleExpiryReminders(vehicle);
    return vehicle;
  }
}

/** A reminder needs something to remind of. */
export const lacksDay = ({ day, isReminderWanted }: Expiry): boolean => isReminderWanted && !calendarDay(day);

function dateTimeOf(text: string | null): string | undefined {
  const day = calendarDay(text);
  return day ? format(day, 'yyyy-MM-dd HH:mm:ss.SSS') : undefined;
}
