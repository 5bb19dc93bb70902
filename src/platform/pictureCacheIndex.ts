import type { Database } from '@sqlite.org/sqlite-wasm';

/** How long and how many pictures are kept, by the name of their cache storage. */
export const pictureCaches = {
  preLoginImages: { days: 360, entries: 50 },
  pictures: { days: 30, entries: 200 },
} as const;

export type PictureCacheName = keyof typeof pictureCaches;

/** Knows when each kept picture came and when it was last used. */
export class PictureCacheIndex {
  readonly #database: Database;

  constructor(database: Database) {
    this.#database = database;
    // What is forgotten is gone from the file, too, and not only from the table.
    database.exec(`PRAGMA secure_delete = ON; CREATE TABLE IF NOT EXISTS cacheObject (
      address TEXT PRIMARY KEY, cache TEXT NOT NULL, stored INTEGER NOT NULL, touched INTEGER NOT NULL)`);
  }

  /** Takes in the pictures of a cache that it doesn't know yet, and forgets those that are no longer there. */
  follow(cache: PictureCacheName, addresses: readonly string[], now = Date.now()): void {
    const forget = 'DELETE FROM cacheObject WHERE cache = ?1 AND address NOT IN (SELECT value FROM json_each(?2))';
    const add = 'INSERT INTO cacheObject VALUES (?1, ?2, ?3, ?3) ON CONFLICT DO NOTHING';
    this.#database.transaction(database => {
      database.exec(forget, { bind: [cache, JSON.stringify(addresses)] });
      for (const address of addresses) database.exec(add, { bind: [address, cache, now] });
    });
  }

  noteUse(addresses: readonly string[], now = Date.now()): void {
    const sql = 'UPDATE cacheObject SET touched = ?2 WHERE address = ?1';
    this.#database.transaction(database => {
      for (const address of addresses) database.exec(sql, { bind: [address, now] });
    });
  }

  /** Forgets the pictures that are too old, and of too many those not used for longest. Answers their addresses. */
  removeSurplus(cache: PictureCacheName, now = Date.now()): string[] {
    const { days, entries } = pictureCaches[cache];
    const oldest = now - days * 24 * 60 * 60 * 1000;
    const sql = `DELETE FROM cacheObject WHERE cache = ?1 AND address NOT IN (
      SELECT address FROM cacheObject WHERE cache = ?1 AND stored > ?2 ORDER BY touched DESC LIMIT ?3
    ) RETURNING address`;
    return this.#database.selectValues(sql, [cache, oldest, entries]).map(String);
  }
}
