import { pictureName } from '#core/isSamePicture.ts';
import { forgetKeptPictures, keepPicture, keptPicture, type Picture } from './keptPictures.ts';
import type { PictureCacheName } from './pictureCacheIndex.ts';
import { askByImageElement, askForPicture } from './pictureRequests.ts';

/** Hears from where to show a picture, and again when another one has taken its place. */
export function followPicture(address: string, show: (source: string) => void): () => void {
  const follower = { name: pictureName(address), address, show };
  followers.add(follower);
  const source = openedPicture(address);
  if (source) show(source);
  return () => followers.delete(follower);
}

/** From where a picture is shown that was opened before, so that a view that comes back shows it at once. */
export const openedPicture = (address: string): string | undefined => opened.get(pictureName(address))?.source;

/**
 * Opens a picture for whoever follows it: its kept copy first, and now and then what its server has by now. Answers
 * whether there is one.
 */
export const openPicture = (address: string, cache: PictureCacheName = 'pictures'): Promise<boolean> =>
  opening.get(pictureName(address)) ?? start(address, cache);

/**
 * The user has sent another picture, which its server may have put under the address of the former one. Answers whether
 * there is another one now.
 */
export async function renewPicture(address: string | null): Promise<boolean> {
  if (!address) return false;
  const name = pictureName(address);
  // What was asked for before may still bring the former one.
  await opening.get(name);
  // Two photos hardly ever have the same size.
  const former = opened.get(name)?.file.size;
  await start(address, 'pictures', true);
  const current = opened.get(name)?.file.size;
  return Boolean(former && current) && former !== current;
}

/** Another device may have replaced what has been on show for long, and what failed may be there by now. */
export function catchUpPictures(): void {
  for (const { name, address } of [...followers]) if (opened.has(name)) void openPicture(address);
}

/** Keeps a picture before it is needed. A picture that can't be had is passed over. */
export async function precacheImage(address: string): Promise<void> {
  if (isWebImageAddress(address)) await openPicture(address, 'preLoginImages');
}

/** Nothing stays of what the user has seen. The pictures of the welcome page are everybody's. */
export async function forgetUserPictures(): Promise<void> {
  signOuts++;
  for (const picture of opened.values()) if (picture) URL.revokeObjectURL(picture.source);
  opened.clear();
  await forgetKeptPictures();
}

/** Web addresses, and paths on the app's own server. */
export const isWebImageAddress = (address: string): boolean => /^(https?:\/\/[^\s/?#]|\/[^/])/i.test(address);

interface OpenedPicture extends Picture {
  readonly source: string;
}

/** These know a picture by its name. */
const followers = new Set<{ name: string; address: string; show: (source: string) => void }>();
/** Null where there was none. */
const opened = new Map<string, OpenedPicture | null>();
const opening = new Map<string, Promise<boolean>>();
/** A picture that was still on its way at a sign-out is not kept. */
let signOuts = 0;

const hour = 60 * 60 * 1000;
/** What has no mark to ask by comes whole each time. */
const isDue = ({ etag, askedAt }: Picture) => Date.now() > askedAt + (etag ? hour : 24 * hour);

function start(address: string, cache: PictureCacheName, hasChanged = false): Promise<boolean> {
  const name = pictureName(address);
  const task = open(name, address, cache, hasChanged).finally(() => opening.delete(name));
  opening.set(name, task);
  return task;
}

async function open(name: string, address: string, cache: PictureCacheName, hasChanged: boolean): Promise<boolean> {
  const startedAfter = signOuts;
  const keep = async (picture: Picture) => startedAfter === signOuts && keepPicture(name, picture);
  const remember = (picture: OpenedPicture | null) => startedAfter === signOuts && opened.set(name, picture);
  const tell = (source: string) => {
    for (const follower of [...followers]) if (follower.name === name) follower.show(source);
  };
  const show = (picture: Picture) => {
    const former = opened.get(name);
    const source = former?.file === picture.file ? former.source : URL.createObjectURL(picture.file);
    remember({ ...picture, source });
    tell(source);
    if (former && former.source !== source) URL.revokeObjectURL(former.source);
  };

  let known: Picture | undefined;
  try {
    known = opened.get(name) ?? (await keptPicture(name));
    if (known && hasChanged) {
      known = { ...known, askedAt: 0 };
      await keep(known);
    }
    if (known) show(known);
    if (known && !isDue(known)) return true;
    const answer = await askForPicture(address, known);
    if (answer) {
      known = { cache, ...known, ...answer };
      show(known);
      void keep(known);
    }
  } catch {
    // The connection is gone, or no script may read the picture.
    const source = known ? null : await askByImageElement(address, hasChanged);
    if (source) {
      tell(source);
      return true;
    }
  }
  if (!known) remember(null);
  return Boolean(known);
}
