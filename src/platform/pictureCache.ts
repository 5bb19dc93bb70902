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

/** Nothing stays of what the user has seen. The pictures of the welcome page are everybody's. */
export async function forgetUserPictures(): Promise<void> {
  signOuts++;
  for (const source of opened.values()) URL.revokeObjectURL(source);
  opened.clear();
  used = [];
  if (!('caches' in globalThis)) return;
  await caches.delete('pictures');
  reportUse();
}

/** Web addresses, and paths on the app's own server. */
export const isWebImageAddress = (address: string): boolean => /^(https?:\/\/[^\s/?#]|\/[^/])/i.test(address);

export const isVectorPicture = (address: string): boolean => /\.svg$/i.test(address);

const opened = new Map<string, string>();
const opening = new Map<string, Promise<string | null>>();
/** A picture that was still on its way at a sign-out is not kept. */
let signOuts = 0;

async function open(address: string, cache: PictureCacheName): Promise<string | null> {
  const known = opened.get(address);
  if (known) return known;
  const startedAfter = signOuts;
  try {
    const kept = await keptPicture(address);
    const picture = kept ?? (await inTurn(() => download(address)));
    if (!picture) return null;
    if (!kept && startedAfter === signOuts) void keep(address, picture.clone(), cache);
    const source = URL.createObjectURL(await picture.blob());
    if (startedAfter === signOuts) {
      opened.set(address, source);
      noteUse(address);
    }
    return source;
  } catch {
    return address;
  }
}

/** Without a secure connection there is no cache storage. */
const keptPicture = async (address: string) => ('caches' in globalThis ? caches.match(address) : undefined);

async function download(address: string): Promise<Response | null> {
  const reply = await fetchTwice(address);
  const type = reply.headers.get('content-type') ?? '';
  // A network that wants a sign-in first answers with a page.
  if (!reply.ok || type.startsWith('text/html')) return null;
  // An image element draws a vector picture only under its own type, which not every server sends.
  const shownType = isVectorPicture(address) ? 'image/svg+xml' : type;
  return new Response(await reply.blob(), { headers: { 'content-type': shownType } });
}

async function fetchTwice(address: string): Promise<Response> {
  const signal = AbortSignal.timeout(30_000);
  // The browser's own cache would keep a second copy, which the app can't clear.
  const load = () => fetch(address, { signal, cache: 'no-store' });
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
