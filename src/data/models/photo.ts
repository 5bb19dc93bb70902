import type { ImagePickFrom } from './enumerations.ts';

/** A photo on this device. */
export interface Photo {
  readonly file: File;
  /** The address that shows it, for as long as anybody keeps the file. */
  readonly url: string;
  readonly source: ImagePickFrom;
}

/** A film on this device. */
export type PickedVideo = Photo;

export function photoOf(file: File, source: ImagePickFrom): Photo {
  const url = URL.createObjectURL(file);
  abandoned.register(file, url);
  return { file, url, source };
}

const abandoned = new FinalizationRegistry<string>(url => URL.revokeObjectURL(url));
