/*
 * Runs the index on a fresh SQLite database in memory for each test. Times are passed in as
 * milliseconds from zero, so that ages can be worked out in days.
 */
import startSqlite from '@sqlite.org/sqlite-wasm';
import { expect, test } from 'vitest';
import { PictureCacheIndex } from './pictureCacheIndex.ts';

const sqlite = await startSqlite();
const days = 24 * 60 * 60 * 1000;
const numbers = (first: number, last: number) => Array.from({ length: last - first + 1 }, (_, i) => `/${first + i}`);

test('throws out what is too old, and of too many pictures those not used for longest', () => {
  const index = new PictureCacheIndex(new sqlite.oo1.DB());
  index.follow('pictures', ['/other'], 0);
  index.follow('preLoginImages', numbers(1, 50), 0);
  index.noteUse([...numbers(1, 20), ...numbers(24, 50)], 1 * days);
  expect(index.removeSurplus('preLoginImages', 1 * days)).toEqual([]);

  // Three newcomers make 53, three over the limit of 50. Those from 21 to 23 go, last used on day
  // 0.
  index.follow('preLoginImages', numbers(1, 53), 2 * days);
  expect(index.removeSurplus('preLoginImages', 2 * days)).toEqual(['/21', '/22', '/23']);

  index.noteUse(numbers(1, 53), 359 * days);
  // Use on day 359 doesn't help: age counts from the first follow. The 47 from day 0 go now, the
  // three from day 2 later.
  expect(index.removeSurplus('preLoginImages', 360 * days)).toHaveLength(47);
  expect(index.removeSurplus('preLoginImages', 362 * days)).toEqual(['/51', '/52', '/53']);
  expect(index.removeSurplus('pictures', 29 * days)).toEqual([]);
});

test('forgets what is no longer in its cache', () => {
  const database = new sqlite.oo1.DB();
  const index = new PictureCacheIndex(database);
  index.follow('preLoginImages', ['/welcome']);
  index.follow('pictures', ['/his-car', '/news']);
  index.follow('pictures', ['/news']);
  expect(database.selectValues('SELECT address FROM cacheObject ORDER BY address')).toEqual(['/news', '/welcome']);
  // SQLite may leave the bytes of deleted rows in its pages, so a query alone wouldn't show that
  // the address is gone.
  const file = new TextDecoder().decode(sqlite.capi.sqlite3_js_db_export(database));
  expect(file).toContain('/news');
  expect(file).not.toContain('/his-car');
});
