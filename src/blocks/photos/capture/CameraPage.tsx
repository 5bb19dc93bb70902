/*
 * Runs the camera for one picture and answers the route with a Photo. The page's CameraCubit is
 * started on opening, and its status decides whether the frame and the outline are drawn over the
 * preview. The shutter cuts a still from the video element, limited to the frame if there is one,
 * encodes it as JPEG and closes the page with it. Choosing a file instead closes the page with
 * that photo in the same way.
 */
import { type RefObject, useRef } from 'react';
import { CameraCubit } from '#blocks/camera/CameraCubit.ts';
import { CameraStage } from '#blocks/camera/CameraStage.tsx';
import { useDeviceHold } from '#blocks/camera/useDeviceHold.ts';
import { pickPhoto } from '#blocks/photos/choosePhoto.ts';
import type { Box } from '#core/geometry.ts';
import { useHolder } from '#core/useHolder.ts';
import { type Photo, photoOf } from '#data/models/photo.ts';
import type { CameraCaptureOptions } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { cut, jpegFile, sizeOf } from '#platform/pictures.ts';
import { isAssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import css from './CameraPage.module.css';
import { framedPart, frameOf } from './framedPart.ts';

export default page('/camera', {
  holders: () => ({ camera: new CameraCubit() }),
  start: ({ camera }) => void camera.start(),
  view: CameraPage,
});

/** Takes one picture and closes with it. */
function CameraPage({ camera, args: { kind, overlayImage } }: { camera: CameraCubit; args: CameraCaptureOptions }) {
  const { spoken, text } = useTexts();
  const { status } = useHolder(camera);
  const preview = useRef<HTMLVideoElement>(null);
  // Stays null for kinds without a frame and while the camera is not on; useShutter then takes the
  // whole picture.
  const frame = useRef<HTMLDivElement>(null);
  const closePage = useClosePage();
  const pickInstead = async () => {
    const photo = await pickPhoto();
    // Giving up on the file leaves the camera page open.
    if (photo) closePage(photo);
  };
  const takePicture = useShutter(preview, frame, closePage);

  return (
    <CameraStage
      camera={camera}
      preview={preview}
      shutter={{
        label: spoken('takePhoto'),
        sign: <Icon path="assets/images/icons/manage_profile/ic_camera_new.svg" size={32} />,
        // A failure while cutting or encoding ends up here. The page stays open, so the user can
        // press again.
        onTap: () => void takePicture().catch(() => showToastMessage(text('somethingWentWrong'))),
      }}
      unavailableText={text('cameraUnavailable')}
      onChooseFile={pickInstead}
    >
      {frameOf[kind] && status === 'on' && <div ref={frame} className={css.frame} data-shape={frameOf[kind]} />}
      {overlayImage && isAssetPath(overlayImage) && status === 'on' && (
        <Icon path={overlayImage} className={css.outline} />
      )}
    </CameraStage>
  );
}

/** Takes what the frame shows, or without one the whole picture, upright. */
function useShutter(
  preview: RefObject<HTMLVideoElement | null>,
  frame: RefObject<HTMLElement | null>,
  onTaken: (photo: Photo) => void,
): () => Promise<void> {
  const turn = useDeviceHold();
  const isBusy = useRef(false);
  return async () => {
    const video = preview.current;
    // A second tap during encoding is dropped, as otherwise the page would be closed twice.
    if (!video || isBusy.current) return;
    // The still is cut before the first await, so it shows the moment of the tap. For a video of
    // 1000 by 2000 in a preview of 400 by 800, a frame 300 wide at x 50 gives a part 810 wide at x
    // 95, margin included. The turn of the device counts only for a whole picture.
    const picture = frame.current
      ? cut(video, { part: framedPart(sizeOf(video), placeOf(video), placeOf(frame.current)) })
      : cut(video, { turn });
    isBusy.current = true;
    try {
      onTaken(photoOf(await jpegFile(picture), 'camera'));
    } finally {
      // Released after a failure too, or the shutter would stay dead for the rest of the visit.
      isBusy.current = false;
    }
  };
}

/**
 * Preview and frame are both measured against the viewport at the time of the tap, so framedPart
 * can subtract one position from the other.
 */
const placeOf = (element: Element): Box => element.getBoundingClientRect();
