import type { UserAddress } from '#data/models/address.ts';
import type { MobilityServiceOption } from '#data/models/booking.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { BranchCenterViewModeEnum, type ContactType, RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { ValidationResult } from '#frame/forms/validators.ts';
import type { ContactInfo } from '#frame/navigation/routeArgs.ts';
import type { ServiceTypeEntry } from './serviceEntries.ts';

export interface BookAServiceState {
  /** Centre, services, details, summary. */
  readonly stepIndex: number;
  readonly runningRequests: number;
  readonly centresStatus: RequestStatus;
  /** Why they couldn't be loaded. */
  readonly centresFault: string | null;
  readonly centreViewMode: BranchCenterViewModeEnum;
  /** Null until they are there. */
  readonly centres: readonly BranchModel[] | null;
  readonly selectedCentre: BranchModel | null;
  /** Why it is closed, if it is. */
  readonly closureNotice: string | null;
  readonly vehicle: UserVehicle | null;
  readonly plate: string;
  readonly mileage: string;
  readonly serviceEntries: readonly ServiceTypeEntry[];
  /** The vehicle is to be valued too. */
  readonly tradeIn: boolean;
  readonly mobilityOptions: readonly MobilityServiceOption[];
  readonly mobilityOption: MobilityServiceOption | null;
  /** Where the vehicle is picked up, if that was chosen. */
  readonly address: UserAddress | null;
  readonly contactPreferences: readonly ContactType[];
  /** As the user has corrected it. */
  readonly contactInfo: ContactInfo | null;
  readonly errors: Readonly<Record<'plate' | 'mileage' | 'mobility' | 'contactPreferences', ValidationResult>>;
  readonly isBooked: boolean;
  /** For one emission only. */
  readonly message: string | null;
}

/** With nothing chosen yet but the vehicle. */
export const newBooking = (vehicle: UserVehicle | null): BookAServiceState => ({
  stepIndex: 0,
  runningRequests: 0,
  centresStatus: RequestStatus.notRequested,
  centresFault: null,
  centreViewMode: BranchCenterViewModeEnum.list,
  centres: null,
  selectedCentre: null,
  closureNotice: null,
  vehicle,
  plate: vehicle?.plate ?? '',
  mileage: '',
  serviceEntries: [],
  tradeIn: false,
  mobilityOptions: [],
  mobilityOption: null,
  address: null,
  contactPreferences: [],
  contactInfo: null,
  errors: { plate: null, mileage: null, mobility: null, contactPreferences: null },
  isBooked: false,
  message: null,
});
