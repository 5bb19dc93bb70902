/*
 * Holds the state of the gallery page: the sections, the picture marked in them, and how loading
 * and saving stand. Loading fills the sections and marks the picture that the vehicle shows now;
 * selecting changes the mark alone; saving sends the marked picture to the server. A save may take
 * a second step, deleting the owner's own photo. The vehicle is the one given at the start and is
 * not replaced, so it records which photo was there when the page opened.
 */
import { deleteOwnPhoto } from '#blocks/vehicles/deleteOwnPhoto.ts';
import type { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { isSamePicture } from '#core/isSamePicture.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import type { CarGallerySection, VehicleGalleryImage } from '#data/models/vehicleGallery.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { ownImageUrl } from '#ui/controls/pictures/vehiclePicture.ts';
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
  repository: MyVehiclesRepository;
  user: UserDataCubit;
  analytics: AnalyticsService;
}

/** Lets the owner choose by which of the importer's pictures the app shows his vehicle. */
export class VehicleGalleryBloc extends Bloc<VehicleGalleryEvent, VehicleGalleryState> {
  /**
   * Put back after an emission, so that a later change of state does not report the same save
   * again.
   */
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
        // A user who has already left the page is not told that its pictures failed to load.
        if (!this.isClosed) showToastMessage(result.failure.message);
        this.emit(this.copy({ status: RequestStatus.completedWithFailure }));
        return;
      }
      const sections = result.value;
      const images = sections.flatMap(({ items }) => items ?? []);
      // Pictures without an address can't be matched and are passed over.
      const shown = images.find(({ url }) => url && isSamePicture(url, this.#vehicle.default_image_url));
      // Without a match the first picture of the first section is marked. If there is none either,
      // the selection stays null and the page keeps its save button disabled.
      const selectedImage = shown ?? sections[0]?.items?.[0] ?? null;
      this.emit(this.copy({ status: RequestStatus.completedWithSuccess, sections, selectedImage }));
    },

    SelectGalleryImageEvent: ({ image }) => this.emit(this.copy({ selectedImage: image })),

    UpdateMainImageEvent: async () => {
      this.emit(this.copy({ isSaving: true }));
      const result = await this.#save(this.state.selectedImage);
      showToastMessage(result.ok ? text('vehicleGalleryUpdatedMessage') : result.failure.message);
      if (result.ok) this.#with.analytics.executeEvent('vehicleGalleryImageUpdated');
      this.emit(this.copy({ isSaving: false, isSaved: result.ok }));
    },
  };

  async #save(image: VehicleGalleryImage | null): Promise<ApiResult<unknown>> {
    const { gallery, user } = this.#with;
    const { id } = this.#vehicle;
    // The second function recognises the wanted outcome in a user's data: the car with this id
    // shows the chosen picture.
    const result = await user.confirm(
      () => gallery.updateVehicleMainImage(id, image?.id ?? null),
      ({ cars }) => cars.some(car => car.id === id && isSamePicture(car.default_image_url, image?.url)),
      { takeOver: user.takeOverVehicle },
    );
    if (!result.ok) return result;
    // The owner's own photo would go on hiding what he has chosen. He has agreed to lose this one only.
    const photo = ownImageUrl(this.#vehicle);
    // Looked up afresh, since the cubit's copy may carry a newer photo than the vehicle that the
    // bloc was opened with.
    const vehicle = user.state.user.cars.find(car => car.id === id);
    const isHidden = vehicle && photo && isSamePicture(ownImageUrl(vehicle), photo);
    // Where a photo has to go, the outcome of its deletion stands for the whole save. If that
    // fails, isSaved stays false although the main image has been changed.
    return isHidden ? deleteOwnPhoto(this.#with, vehicle) : result;
  }
}
