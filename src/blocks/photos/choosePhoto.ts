import { ImagePickFrom, PreviewPageAction } from '#data/models/enumerations.ts';
import { type Photo, photoOf } from '#data/models/photo.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { CameraCaptureOptions, PreviewPageOptions, PreviewPageResult } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { pickPictureFile } from '#platform/pictures.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { requestGalleryPermission } from '#ui/dialogs/permissionRequests.ts';
import { showSelectionBottomSheet } from '#ui/dialogs/SelectionBottomSheet.tsx';

/**
 * Lets the user take a photo or pick one, look at it, crop it and try again.
 * Answers the photo, or nothing when the user gives up.
 */
export async function choosePhoto(
  options: CameraCaptureOptions,
  title = text('chooseImageFrom'),
): Promise<Photo | undefined> {
  const source = await choosePhotoSource(title);
  return source && photoFrom(source, options);
}

export const choosePhotoSource = (title: string): Promise<ImagePickFrom | undefined> =>
  showSelectionBottomSheet<ImagePickFrom>({
    title,
    options: Object.values(ImagePickFrom),
    labelOf: text,
    iconOf: source => icons[source],
  });

const icons: Record<ImagePickFrom, AssetPath> = {
  gallery: 'assets/images/icons/more_options/ic_gallery_new.svg',
  camera: 'assets/images/icons/manage_profile/ic_camera_new.svg',
};

/** The same without asking where the photo is to come from. */
export async function photoFrom(source: ImagePickFrom, options: CameraCaptureOptions): Promise<Photo | undefined> {
  const photo = source === ImagePickFrom.camera ? await takePhoto(options) : await pickPhoto();
  const answer = photo && (await openPhotoPreview({ photo, kind: options.kind }));
  if (answer?.action === PreviewPageAction.retake) return photoFrom(source, options);
  return answer?.action === PreviewPageAction.done ? answer.photo : undefined;
}

/** Shows a photo and answers what the user wants to do with it. */
export const openPhotoPreview = (options: PreviewPageOptions): Promise<PreviewPageResult | undefined> =>
  get(NavigationService).pushRoute<PreviewPageResult>('/previewCameraImage', options);

const takePhoto = (options: CameraCaptureOptions): Promise<Photo | undefined> =>
  get(NavigationService).pushRoute<Photo>('/camera', options);

export async function pickPhoto(): Promise<Photo | undefined> {
  if (!(await requestGalleryPermission())) return undefined;
  const file = await pickPictureFile();
  return file && photoOf(file, ImagePickFrom.gallery);
}
