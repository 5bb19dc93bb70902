import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { CarGallerySection, VehicleGalleryImage } from '#data/models/vehicleGallery.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { VehicleGalleryApi } from './VehicleGalleryApi.ts';

type VehicleGalleryEvent =
  | { type: 'LoadVehicleGalleryEvent' }
  | { type: 'SelectGalleryImageEvent'; image: VehicleGalleryImage }
  | { type: 'UpdateMainImageEvent' };

export interface VehicleGalleryState {
  readonly sections: readonly CarGallerySection[];
  readonly selectedImage: VehicleGalleryImage | null;
  /** Of loading the pictures. */
  readonly status: RequestStatus;
  readonly isSaving: boolean;
  /** These two are for one emission only. */
  readonly isSaved: boolean;
  readonly message: string | null;
}

interface Collaborators {
  gallery: VehicleGalleryApi;
  user: UserDataCubit;
  analytics: AnalyticsService;
}

/** Lets the owner choose by which of the importer's pictures the app shows his vehicle. */
export class VehicleGalleryBloc extends Bloc<VehicleGalleryEvent, VehicleGalleryState> {
  protected override readonly oneShot = { isSaved: false, message: null };
  readonly #vehicle: UserVehicle;
  readonly #with: Collaborators;

  constructor(vehicle: UserVehicle, collaborators: Collaborators) {
    super({
      sections: [],
      selectedImage: null,
      status: RequestStatus.notRequested,
      isSaving: false,
      isSaved: false,
      message: null,
    });
    this.#vehicle = vehicle;
    this.#with = collaborators;
  }

  protected readonly on: Handlers<VehicleGalleryEvent> = {
    LoadVehicleGalleryEvent: async () => {
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#with.gallery.fetchVehicleGallery(this.#vehicle.id);
      if (!result.ok) {
        this.emit(this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }));
        return;
      }
      const sections = result.value;
      const images = sections.flatMap(({ items }) => items ?? []);
      const shown = images.find(({ url }) => url && url === this.#vehicle.default_image_url);
      const selectedImage = shown ?? sections[0]?.items?.[0] ?? null;
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, sections, selectedImage }));
    },

    SelectGalleryImageEvent: ({ image }) => this.emit(this.copy({ selectedImage: image })),

    UpdateMainImageEvent: async () => {
      const { gallery, user, analytics } = this.#with;
      this.emit(this.copy({ isSaving: true }));
      const result = await gallery.updateVehicleMainImage(this.#vehicle.id, this.state.selectedImage?.id ?? null);
      if (!result.ok) {
        this.emit(this.copy({ isSaving: false, message: result.failure.message }));
        return;
      }
      analytics.executeEvent('vehicleGalleryImageUpdated');
      await user.takeOverVehicle(result.value);
      this.emit(this.copy({ isSaving: false, isSaved: true }));
    },
  };
}
