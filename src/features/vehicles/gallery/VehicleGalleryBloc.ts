import { Bloc, type Handlers } from '#core/Bloc.ts';
import { isSamePicture } from '#core/isSamePicture.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { CarGallerySection, VehicleGalleryImage } from '#data/models/vehicleGallery.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { displayImageUrl } from '#ui/controls/pictures/vehiclePicture.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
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
  /** For one emission only. */
  readonly isSaved: boolean;
}

interface Collaborators {
  gallery: VehicleGalleryApi;
  user: UserDataCubit;
  analytics: AnalyticsService;
}

/** Lets the owner choose by which of the importer's pictures the app shows his vehicle. */
export class VehicleGalleryBloc extends Bloc<VehicleGalleryEvent, VehicleGalleryState> {
  protected override readonly oneShot = { isSaved: false };
  readonly #vehicle: UserVehicle;
  readonly #with: Collaborators;

  constructor(vehicle: UserVehicle, collaborators: Collaborators) {
    super({
      sections: [],
      selectedImage: null,
      status: RequestStatus.notRequested,
      isSaving: false,
      isSaved: false,
    });
    this.#vehicle = vehicle;
    this.#with = collaborators;
  }

  protected readonly on: Handlers<VehicleGalleryEvent> = {
    LoadVehicleGalleryEvent: async () => {
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#with.gallery.fetchVehicleGallery(this.#vehicle.id);
      if (!result.ok) {
        if (!this.isClosed) showToastMessage(result.failure.message);
        this.emit(this.copy({ status: RequestStatus.completedWithFailure }));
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
      const { id } = this.#vehicle;
      const { selectedImage } = this.state;
      const result = await user.confirm(gallery.updateVehicleMainImage(id, selectedImage?.id ?? null), ({ cars }) =>
        cars.find(car => car.id === id && isSamePicture(displayImageUrl(car), selectedImage?.url)),
      );
      showToastMessage(result.ok ? text('vehicleGalleryUpdatedMessage') : result.failure.message);
      if (!result.ok) return this.emit(this.copy({ isSaving: false }));
      analytics.executeEvent('vehicleGalleryImageUpdated');
      await user.takeOverVehicle(result.value);
      this.emit(this.copy({ isSaving: false, isSaved: true }));
    },
  };
}
