import type { PictureCacheName } from './pictureCacheIndex.ts';

export interface Picture {
  readonly file: Blob;
  /** By which its server knows whether it has another one by now. */
  readonly etag: string | null;
  readonly askedAt: number;
  readonly cache: PictureCacheName;
}

/** Without a secure connection there is no cache storage. */
const isAvailable = 'caches' in globalThis;

export async function keptPicture(name: string): Promise<Picture | undefined> {
  const reply = isAvailable ? await caches.match(name) : undefined;
  if (!reply) return undefined;
  noteUse(name);
  const { headers } = reply;
  return {
    file: await reply.blob(),
    etag: headers.get('etag'),
    askedAt: Date.parse(headers.get('date') ?? '') || 0,
    cache: headers.get('x-kept-in') === 'preLoginImages' ? 'preLoginImages' : 'pictures',
  };
}

export async function keepPicture(name: string, { file, etag, askedAt, cache }: Picture): Promise<void> {
  if (!isAvailable) return;
  const headers = new Headers({ 'content-type': file.type, date: new Date(askedAt).toUTCString(), 'x-kept-in': cache });
  if (etag) headers.set('etag', etag);
  try {
    await (await caches.open(cache)).put(name, new Response(file, { headers }));
    noteUse(name);
  } catch {
    // No room left: the picture is shown all the same.
  }
}

export async function forgetKeptPictures(): Promise<void> {
  used = [];
  if (!isAvailable) return;
  await caches.delete('pictures');
  reportUse();
}

let index: Worker | undefined;
let used: string[] = [];

/** The index hears of several pictures at once, and is loaded when the first screen is already there. */
function noteUse(name: string): void {
  if (used.length === 0) setTimeout(reportUse, 5000);
  used.push(new URL(name, window.location.href).href);
}

function reportUse(): void {
  index ??= new Worker(new URL('./pictureCacheWorker.ts', import.meta.url), { type: 'module' });
  index.postMessage(used);
  used = [];
}
