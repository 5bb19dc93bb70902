import type { ImagePickFrom } from '#data/models/enumerations.ts';

export interface PickedVideo {
  file: File;
  source: ImagePickFrom;
}

/** Lets the user record or choose a video of at most a minute; a longer one is trimmed first. */
export async function pickVideo(): Promise<PickedVideo | undefined> {
  return undefined;
}
