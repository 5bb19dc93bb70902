import type { PictureCacheName } from './pictureCacheIndex.ts';

/**
 * Where a picture is shown from: its kept copy, else its own address, when a script may not read it.
 * Null when there is no such picture.
 */
export function cachedPicture(address: string, cache: PictureCacheName = 'pictures'): Promise<string | null> {
  const source = opening.get(address) ?? open(address, cache).finally(() => opening.delete(address));
  opening.set(address, source);
  return source;
}

/** The same for a picture that was opened before, so that a view that comes back shows it at once. */
export const openedPicture = (address: string): string | undefined => opened.get(address);

/** Keeps a picture before it is needed. A picture that can't be had is passed over. */
export async function precacheImage(address: string): Promise<void> {
  if (isWebImageAddress(address)) await cachedPicture(address, 'preLoginImages');
}

/** Web addresses, and paths on the app's own server. */
export const isWebImageAddress = (address: string): boolean => /^(https?:\/\/[^\s/?#]|\/[^/])/i.test(address);

export const isVectorPicture = (address: string): boolean => /\.svg$/i.test(address);

const opened = new Map<string, string>();
const opening = new Map<string, Promise<string | null>>();

async function open(address: string, cache: PictureCacheName): Promise<string | null> {
  const known = opened.get(address);
  if (known) return known;
  try {
    const picture = (await keptPicture(address)) ?? (await inTurn(() => download(address, cache)));
    if (!picture) return null;
    noteUse(address);
    const source = URL.createObjectURL(await picture.blob());
    opened.set(address, source);
    return source;
  } catch {
    return address;
  }
}

/** Without a secure connection there is no cache storage. */
const keptPicture = async (address: string) => ('caches' in globalThis ? caches.match(address) : undefined);

async function download(address: string, cache: PictureCacheName): Promise<Response | null> {
  const reply = await fetchTwice(address);
  const type = reply.headers.get('content-type') ?? '';
  // A network that wants a sign-in first answers with a page.
  if (!reply.ok || type.startsWith('text/html')) return null;
  // An image element draws a vector picture only under its own type, which not every server sends.
  const shownType = isVectorPicture(address) ? 'image/svg+xml' : type;
  const picture = new Response(await reply.blob(), { headers: { 'content-type': shownType } });
  void keep(address, picture.clone(), cache);
  return picture;
}

async function fetchTwice(address: string): Promise<Response> {
  const signal = AbortSignal.timeout(30_000);
  const load = () => fetch(address, { signal });
  try {
    return await load();
  } catch {
    await new Promise(resolve => setTimeout(resolve, 300));
    return load();
  }
}

async function keep(address: string, picture: Response, cache: PictureCacheName): Promise<void> {
  try {
    await (await caches.open(cache)).put(address, picture);
  } catch {
    // No room left: the picture is shown all the same.
  }
}

let index: Worker | undefined;
let used: string[] = [];

/** The index hears of several pictures at once, and is loaded when the first screen is already there. */
function noteUse(address: string): void {
  if (used.length === 0) setTimeout(reportUse, 5000);
  used.push(new URL(address, window.location.href).href);
}

function reportUse(): void {
  index ??= new Worker(new URL('./pictureCacheWorker.ts', import.meta.url), { type: 'module' });
  index.postMessage(used);
  used = [];
}

let freeDownloads = 10;
const waiting: Array<() => void> = [];

async function inTurn<Value>(work: () => Promise<Value>): Promise<Value> {
  if (freeDownloads > 0) freeDownloads--;
  else await new Promise<void>(resolve => waiting.push(resolve));
  try {
    return await work();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else freeDownloads++;
  }
}
