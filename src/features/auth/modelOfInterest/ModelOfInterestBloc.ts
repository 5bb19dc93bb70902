/*
 * Loads vehicle models and saves the one that is chosen. The two events run apart from each other:
 * loadStatus and loadError belong to the list, isSaving and isSaved to the choice. A failed load
 * stays in the state for the list to show, whereas a failed save is told by a toast.
 */
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { VehicleModelDetails } from '#data/models/vehicleModel.ts';
import { saveModelOfInterest } from '#frame/user/saveModelOfInterest.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

type ModelOfInterestEvent =
  /** Without a family, the models of all. */
  | { type: 'LoadInterestModelsEvent'; familyId?: number }
  | { type: 'SelectModelOfInterestEvent'; model: VehicleModelDetails };

export interface ModelOfInterestState {
  readonly models: readonly VehicleModelDetails[];
  readonly loadStatus: RequestStatus;
  /** Why the models can't be loaded. */
  readonly loadError: string | null;
  /**
   * Set as soon as a save begins and kept if it fails, so it isn't proof that the model was saved.
   */
  readonly selectedModel: VehicleModelDetails | null;
  readonly isSaving: boolean;
  /** For one emission only. */
  readonly isSaved: boolean;
}

/** The models of which somebody without a vehicle chooses the one that interests him. */
export class ModelOfInterestBloc extends Bloc<ModelOfInterestEvent, ModelOfInterestState> {
  protected override readonly oneShot = { isSaved: false };
  readonly #vehicles: MyVehiclesRepository;

  constructor(vehicles: MyVehiclesRepository) {
    super({
      models: [],
      loadStatus: RequestStatus.notRequested,
      loadError: null,
      selectedModel: null,
      isSaving: false,
      isSaved: false,
    });
    this.#vehicles = vehicles;
  }

  protected readonly on: Handlers<ModelOfInterestEvent> = {
    LoadInterestModelsEvent: async ({ familyId }) => {
      this.emit(this.copy({ loadStatus: RequestStatus.requesting }));
      const result = await this.#vehicles.fetchFamilyModels(familyId ?? null);
      // A failure leaves the models of an earlier load in place; loadStatus tells whether they are
      // to be shown.
      this.emit(
        result.ok
          ? this.copy({ loadStatus: RequestStatus.completedWithSuccess, models: result.value })
          : this.copy({ loadStatus: RequestStatus.completedWithFailure, loadError: result.failure.message }),
      );
    },

    SelectModelOfInterestEvent: async ({ model }) => {
      // A tap during a save is dropped. If B is tapped while A is being saved, A stays selected,
      // which matches what was sent.
      if (this.state.isSaving) return;
      // Selected before the request, so that the choice is marked while it runs.
      this.emit(this.copy({ isSaving: true, selectedModel: model }));
      const result = await saveModelOfInterest(model.id);
      if (!result.ok) showToastMessage(result.failure.message);
      // After a failure isSaved is false and isSaving is released, so another tap tries again.
      this.emit(this.copy({ isSaving: false, isSaved: result.ok }));
    },
  };
}
