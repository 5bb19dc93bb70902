import { type Box, type Size, type Turn, turnedSize, wholeOf } from '#core/geometry.ts';
import { chooseFile } from './chooseFile.ts';

export type Picture = HTMLVideoElement | HTMLCanvasElement | ImageBitmap;

export const sizeOf = (picture: Picture): Size =>
  picture instanceof HTMLVideoElement ? { width: picture.videoWidth, height: picture.videoHeight } : picture;

interface Cut {
  /** The whole picture unless given. */
  part?: Box;
  turn?: Turn;
  scale?: number;
}

/** Draws a part of a picture, turned and scaled. Fails when the device lacks the memory. */
export function cut(
  picture: Picture,
  { part = wholeOf(sizeOf(picture)), turn = 0, scale = 1 }: Cut,
): HTMLCanvasElement {
  const width = Math.max(1, Math.trunc(part.width * scale));
  const height = Math.max(1, Math.trunc(part.height * scale));
  const canvas = Object.assign(document.createElement('canvas'), turnedSize({ width, height }, turn));
  const context = canvas.getContext('2d');
  if (!context) throw new Error('There is no memory for the picture.');
  // A JPEG is black where a picture is transparent.
  context.fillStyle = 'white';
  context.fillRect(0, 0, canvas.width, canvas.height);
  context.translate(canvas.width / 2, canvas.height / 2);
  context.rotate((turn * Math.PI) / 180);
  context.drawImage(picture, part.x, part.y, part.width, part.height, -width / 2, -height / 2, width, height);
  return canvas;
}

/** Draws the photo in a file, its longest side no longer than allowed. Fails when the device can't read it. */
export async function drawPhoto(file: Blob, longest = Number.POSITIVE_INFINITY): Promise<HTMLCanvasElement> {
  const photo = await createImageBitmap(file);
  try {
    return cut(photo, { scale: Math.min(1, longest / Math.max(photo.width, photo.height)) });
  } finally {
    // It takes many megabytes, and nobody knows when they would be collected.
    photo.close();
  }
}

export function jpegFile(canvas: HTMLCanvasElement): Promise<File> {
  return new Promise((resolve, reject) => {
    const keep = (jpeg: Blob | null) => {
      if (jpeg) resolve(new File([jpeg], `${Date.now()}.jpg`, { type: jpeg.type }));
      else reject(new Error('The picture is too large.'));
    };
    canvas.toBlob(keep, 'image/jpeg', 0.9);
  });
}

const longestSide = 1800;

/** Lets the user pick a picture of the device. Answers it as a JPEG of a handy size, or nothing when he picks none. */
export async function pickPictureFile(): Promise<File | undefined> {
  const file = await chooseFile('image/*');
  if (!file) return undefined;
  try {
    return await jpegFile(await drawPhoto(file, longestSide));
  } catch {
    // The backend may be able to read what this device can't. It takes photos under this type only.
    return new File([file], `${Date.now()}.jpg`, { type: 'image/jpeg' });
  }
}
