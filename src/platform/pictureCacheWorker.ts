import startSqlite from '@sqlite.org/sqlite-wasm';
import { PictureCacheIndex, type PictureCacheName, pictureCaches } from './pictureCacheIndex.ts';

/** Only one tab at a time can have it open. The next one takes it over when that is closed. */
const index = new Promise<PictureCacheIndex>(resolve => {
  const keepOpen = async () => {
    resolve(await openIndex());
    await new Promise(() => {});
  };
  void navigator.locks.request('pictureCacheIndex', keepOpen);
});

/** Hears which pictures were shown, and throws out those that are kept no longer. */
self.onmessage = async ({ data: used }: MessageEvent<string[]>) => {
  const opened = await index;
  for (const name of Object.keys(pictureCaches) as PictureCacheName[]) {
    const files = await caches.open(name);
    const kept = (await files.keys()).map(file => file.url);
    opened.follow(name, kept);
    opened.noteUse(used);
    for (const address of opened.removeSurplus(name)) await files.delete(address);
  }
};

/** Where no file can be kept for it, it lasts until the app ends: even so the cache can't grow without end. */
async function openIndex(): Promise<PictureCacheIndex> {
  const sqlite = await startSqlite();
  const file = sqlite.installOpfsSAHPoolVfs({ name: 'pictures' }).then(pool => new pool.OpfsSAHPoolDb('/pictures.db'));
  return new PictureCacheIndex(await file.catch(() => new sqlite.oo1.DB()));
}
