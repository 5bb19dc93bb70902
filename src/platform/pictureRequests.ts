import { pictureName } from '#core/isSamePicture.ts';
import type { Picture } from './keptPictures.ts';

export const isVectorPicture = (address: string): boolean => /\.svg$/i.test(address);

/**
 * Asks a server for a picture, or whether it has another one than the known one. Answers null when there is none, and
 * fails without a connection or where no script may read it.
 */
export const askForPicture = (address: string, known?: Picture): Promise<Omit<Picture, 'cache'> | null> =>
  inTurn(async () => {
    if (unreadable.has(pictureName(address))) throw new Error('No script may read this picture.');
    const reply = await fetchTwice(address, known?.etag);
    const askedAt = Date.now();
    if (known && reply.status === 304) return { ...known, askedAt };
    if (!reply.ok) return null;
    // An image element draws a vector picture only under its own type, which not every server sends.
    const type = isVectorPicture(address) ? 'image/svg+xml' : (reply.headers.get('content-type') ?? '');
    const file = new Blob([await reply.blob()], { type });
    return (await isPicture(file)) ? { file, etag: reply.headers.get('etag'), askedAt } : null;
  });

/**
 * Many servers let image elements have what no script may read. Answers from where one can draw the picture, or null.
 * After a change, the browser replaces its own copy.
 */
export async function askByImageElement(address: string, hasChanged: boolean): Promise<string | null> {
  const source = hasChanged ? await reloadedByBrowser(address) : address;
  if (!(await canBeDrawn(source))) return null;
  unreadable.add(pictureName(address));
  return source;
}

/** Servers and networks also answer with pages and messages. */
async function isPicture(file: Blob): Promise<boolean> {
  const source = URL.createObjectURL(file);
  const isDrawn = await canBeDrawn(source);
  URL.revokeObjectURL(source);
  return isDrawn;
}

const canBeDrawn = (source: string): Promise<boolean> =>
  new Promise(resolve => {
    Object.assign(new Image(), { onload: () => resolve(true), onerror: () => resolve(false), src: source });
  });

/** Not asked for by script in vain again. */
const unreadable = new Set<string>();

/** Answers an address with which an image element doesn't go on showing the former picture. */
async function reloadedByBrowser(address: string): Promise<string> {
  try {
    await fetch(address, { mode: 'no-cors', cache: 'reload', credentials: 'include' });
    return `${address}#${Date.now()}`;
  } catch {
    return address;
  }
}

async function fetchTwice(address: string, etag?: string | null): Promise<Response> {
  const signal = AbortSignal.timeout(30_000);
  // The browser's own cache would keep a second copy, which the app can't clear.
  const load = (headers?: HeadersInit) => fetch(address, { signal, cache: 'no-store', headers });
  try {
    return await load(etag ? { 'if-none-match': etag } : undefined);
  } catch {
    // Or the server lets no script ask so.
    await new Promise(resolve => setTimeout(resolve, 300));
    return load();
  }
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
