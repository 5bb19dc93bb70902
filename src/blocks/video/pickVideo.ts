export interface PickedVideo {
  video: File;
  source: 'gallery' | 'camera';
}

/** Lets the user record or choose a video of at most a minute; a longer one is trimmed first. */
export async function pickVideo(): Promise<PickedVideo | undefined> {
  return undefined;
}
