import { choosePhotoSource } from '#blocks/photos/choosePhoto.ts';
import { ImagePickFrom } from '#data/models/enumerations.ts';
import { type PickedVideo, photoOf } from '#data/models/photo.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { VideoPreviewResult } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { chooseFile } from '#platform/chooseFile.ts';
import { videoLength } from '#platform/videos.ts';
import { requestGalleryPermission } from '#ui/dialogs/permissionRequests.ts';

/** A second more than the longest clip: cameras are not exact. */
const longestUntrimmed = 61;

/** Lets the user record or choose a video of at most a minute; a longer one is trimmed first. */
export async function pickVideo(): Promise<PickedVideo | undefined> {
  const source = await choosePhotoSource(text('chooseVideoFrom'));
  return source && pickVideoFrom(source);
}

/** The same without asking where the video is to come from. */
export async function pickVideoFrom(source: ImagePickFrom): Promise<PickedVideo | undefined> {
  const video = await videoFrom(source);
  if (!video) return undefined;
  // The backend may be able to read what this device can't.
  const length = await videoLength(video).catch(() => 0);
  const file = length > longestUntrimmed ? await trimmed(video) : video;
  return file && photoOf(file, source);
}

async function videoFrom(source: ImagePickFrom): Promise<File | undefined> {
  if (source === ImagePickFrom.camera) return get(NavigationService).pushRoute<File>('/recordVideo');
  return (await requestGalleryPermission()) ? chooseFile('video/*') : undefined;
}

async function trimmed(video: File): Promise<File | undefined> {
  const preview = { video, isNew: true };
  return (await get(NavigationService).pushRoute<VideoPreviewResult>('/previewVideo', preview))?.video;
}
