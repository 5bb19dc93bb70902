/*
 * Offers the actions for a vehicle in bottom sheets and carries out the one chosen. Each action is
 * a VehicleOption with a label, an icon and a choose function; offer shows a list of them and runs
 * choose on the pick. Choosing a picture opens a second sheet in the same way. Changes to the
 * vehicle are sent as events to MyVehiclesBloc, which reports how they end, while the other
 * actions open pages.
 */
import { photoFrom } from '#blocks/photos/choosePhoto.ts';
import { AttachmentType, ImagePickFrom, UserType, VehicleStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { type TextKey, text } from '#l10n/texts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { ownImageUrl } from '#ui/controls/pictures/vehiclePicture.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';
import { MyVehiclesBloc } from './MyVehiclesBloc.ts';

interface VehicleOption {
  label: TextKey;
  icon: AssetPath;
  /**
   * Its promise is awaited by offer, but the result is dropped.
   */
  choose: (vehicle: UserVehicle) => Promise<unknown>;
}

/** Lets the user change what he has told of a vehicle, its picture, or whether he has it at all. */
export const showVehicleOptions = (vehicle: UserVehicle): Promise<void> =>
  offer(
    'myVehicleMoreOption',
    vehicle,
    vehicle.owner ? [editAdditionalInfo, uploadVehiclePhoto, deleteCar] : [deleteCar],
  );

/** Lets the user choose another picture for a vehicle, from here or from the importer's. */
export function showVehiclePhotoOptions(vehicle: UserVehicle): Promise<void> {
  const isExplorer = get(UserDataCubit).state.user.kind === UserType.demo;
  // The importer's gallery needs all three: a user who isn't an explorer, an active vehicle and
  // pictures available for it.
  const hasGallery = !isExplorer && vehicle.status === VehicleStatus.active && vehicle.gallery_available;
  // Gallery and camera are offered in any case. Deleting comes in only where there is a photo of
  // the user's own to delete, so a vehicle with neither that nor the importer's gallery gets two
  // options.
  return offer('uploadVehiclePhoto', vehicle, [
    gallery,
    camera,
    ...(ownImageUrl(vehicle) ? [deletePhoto] : []),
    ...(hasGallery ? [vehicleGallery] : []),
  ]);
}

async function offer(title: TextKey, vehicle: UserVehicle, options: readonly VehicleOption[]): Promise<void> {
  const option = await showSelectionBottomSheet({
    title: text(title),
    options,
    labelOf: ({ label }) => text(label),
    iconOf: ({ icon }) => icon,
  });
  // Without a choice nothing happens. Otherwise this waits for choose, though not for the backend:
  // an option that adds an event is done once the event is handed over.
  await option?.choose(vehicle);
}

const editAdditionalInfo: VehicleOption = {
  label: 'editAdditionalInfo',
  icon: 'assets/images/icon_edit.svg',
  choose: vehicle => get(NavigationService).pushRoute('/additionalCarInfo', vehicle),
};

/**
 * Opens the sheet of photo options on top of this choice, so the outer promise lasts until that
 * one is through as well.
 */
const uploadVehiclePhoto: VehicleOption = {
  label: 'uploadVehiclePhoto',
  icon: 'assets/images/icons/more_options/ic_gallery_new.svg',
  choose: showVehiclePhotoOptions,
};

const deleteCar: VehicleOption = {
  label: 'deleteCar',
  icon: 'assets/images/icons/manage_profile/ic_delete.svg',
  async choose(vehicle) {
    const isSure = await showConfirmationDialog({
      title: text('deleteCar'),
      message: text('deleteCarConfirmationMsg'),
      isFinal: true,
    });
    // Nothing is sent without a yes. The bloc removes the vehicle from the user's record only
    // after the backend has agreed.
    if (isSure) get(MyVehiclesBloc).add({ type: 'DeleteCarEvent', vehicle });
  },
};

const gallery: VehicleOption = {
  label: 'gallery',
  icon: 'assets/images/icons/more_options/ic_gallery_new.svg',
  choose: vehicle => uploadPhotoFrom(ImagePickFrom.gallery, vehicle),
};

const camera: VehicleOption = {
  label: 'camera',
  icon: 'assets/images/icons/manage_profile/ic_camera_new.svg',
  choose: vehicle => uploadPhotoFrom(ImagePickFrom.camera, vehicle),
};

/**
 * Labelled as a return to the default photo, because the importer's picture shows again once the
 * user's own is gone.
 */
const deletePhoto: VehicleOption = {
  label: 'defaultPhoto',
  icon: 'assets/images/icons/manage_profile/ic_delete.svg',
  async choose(vehicle) {
    const isSure = await showConfirmationDialog({
      title: text('deleteVehicleImageTitle'),
      message: text('deleteVehicleImageMessage'),
      proceedText: text('yes'),
      cancelText: text('no'),
      isFinal: true,
    });
    if (isSure) get(MyVehiclesBloc).add({ type: 'DeleteCarPhotoEvent', vehicle });
  },
};

const vehicleGallery: VehicleOption = {
  label: 'chooseGalleryTitle',
  icon: 'assets/images/add_vehicle.svg',
  choose(vehicle) {
    get(AnalyticsService).executeEvent('vehicleGalleryViewed');
    return get(NavigationService).pushRoute('/vehicleGalleryHome', vehicle);
  },
};

/**
 * Serves both gallery and camera. Where no photo comes back, no event is added and the present
 * picture stays.
 */
async function uploadPhotoFrom(source: ImagePickFrom, vehicle: UserVehicle): Promise<void> {
  const photo = await photoFrom(source, { kind: AttachmentType.vehicle });
  if (photo) get(MyVehiclesBloc).add({ type: 'UploadCarPhotoEvent', vehicle, photo: photo.file });
}
