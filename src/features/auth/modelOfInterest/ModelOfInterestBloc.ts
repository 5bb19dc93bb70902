import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserProfile } from '#data/models/user.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';

type ModelOfInterestEvent =
  /** Without a family, the models of all. */
  | { type: 'LoadInterestModelsEvent'; familyId?: number }
  | { type: 'SelectModelOfInterestEvent'; model: VehicleModelDetails; userId: number };

export interface ModelOfInterestState {
  readonly models: readonly VehicleModelDetails[];
  readonly loadStatus: RequestStatus;
  /** Why the models can't be loaded. */
  readonly loadError: string | null;
  readonly selectedModel: VehicleModelDetails | null;
  readonly isSaving: boolean;
  /** These two are for one emission only: the user with his new model, or why it can't be saved. */
  readonly user: UserProfile | null;
  readonly message: string | null;
}

/** The models of which somebody without a vehicle chooses the one that interests him. */
export class ModelOfInterestBloc extends Bloc<ModelOfInterestEvent, ModelOfInterestState> {
  protected override readonly oneShot = { user: null, message: null };
  readonly #vehicles: MyVehiclesRepository;
  readonly #users: UserRepository;

  constructor(vehicles: MyVehiclesRepository, users: UserRepository) {
    super({
      models: [],
      loadStatus: RequestStatus.notRequested,
      loadError: null,
      selectedModel: null,
      isSaving: false,
      user: null,
      message: null,
    });
    this.#vehicles = vehicles;
    this.#users = users;
  }

  protected readonly on: Handlers<ModelOfInterestEvent> = {
    LoadInterestModelsEvent: async ({ familyId }) => {
      this.emit(this.copy({ loadStatus: RequestStatus.requesting }));
      const result = await this.#vehicles.fetchFamilyModels(familyId ?? null);
      this.emit(
        result.ok
          ? this.copy({ loadStatus: RequestStatus.completedWithSuccess, models: result.value })
          : this.copy({ loadStatus: RequestStatus.completedWithFailure, loadError: result.failure.message }),
      );
    },

    SelectModelOfInterestEvent: async ({ model, userId }) => {
      if (this.state.isSaving) return;
      this.emit(this.copy({ isSaving: true, selectedModel: model }));
      const result = await this.#users.setDemoModel(userId, model.id);
      this.emit(
        this.copy({ isSaving: false, ...(result.ok ? { user: result.value } : { message: result.failure.message }) }),
      );
    },
  };
}
