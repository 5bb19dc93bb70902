import type { Picture } from './keptPictures.ts';

export const isVectorPicture = (address: string): boolean => /\.svg$/i.test(address);

/**
 * Asks a server for a picture, or whether it has another one than the known one. Answers null when there is none, and
 * fails without a connection or where only image elements may read it.
 */
export const askForPicture = (address: string, known?: Picture): Promise<Omit<Picture, 'cache'> | null> =>
  inTurn(async () => {
    if (closedServers.has(serverOf(address))) throw new Error('No script may read this picture.');
    const reply = await fetchTwice(address, known?.etag);
    const askedAt = Date.now();
    if (known && reply.status === 304) return { ...known, askedAt };
    const type = reply.headers.get('content-type') ?? '';
    // A network that wants a sign-in first answers with a page.
    if (!reply.ok || type.startsWith('text/html')) return null;
    // An image element draws a vector picture only under its own type, which not every server sends.
    const shownType = isVectorPicture(address) ? 'image/svg+xml' : type;
    return { file: new Blob([await reply.blob()], { type: shownType }), etag: reply.headers.get('etag'), askedAt };
  });

/**
 * For a picture that no script may read, but an image element shows: has the browser replace its own copy, and answers
 * an address with which the element doesn't go on showing that.
 */
export async function reloadedByBrowser(address: string): Promise<string> {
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
  }
  try {
    return await load();
  } catch (error) {
    // This fails too unless it was for the script.
    await fetch(address, { signal, mode: 'no-cors', credentials: 'include' });
    closedServers.add(serverOf(address));
    throw error;
  }
}

/** Their pictures are for image elements only, and not asked for in vain again. */
const closedServers = new Set<string>();
const serverOf = (address: string): string => /^https?:\/\/[^/]+/i.exec(address)?.[0] ?? '';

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
