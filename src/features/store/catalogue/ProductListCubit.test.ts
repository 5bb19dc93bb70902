import { expect, test } from 'vitest';
import { success } from '#core/Result.ts';
import { ProductListCubit } from './ProductListCubit.ts';

const entry = (id: number) => ({ id, name: `${id}`, picture: null });

// What the backend has on each page, and how many pages it counts. It never says that one is the last.
test.each([
  ['an empty list', [], 0, [], 1],
  ['two pages that nobody has counted', [[1, 2], [3]], null, [1, 2, 3], 3],
  ['goods that have moved to the next page', [[1, 2], [2, 3], [4]], 3, [1, 2, 3, 4], 4],
  ['a page of sold-out goods before others', [[], [1]], 2, [1], 3],
])('%s ends', async (_, pages, pageCount, shown, asked) => {
  let requests = 0;
  const list = new ProductListCubit(async page => {
    requests++;
    return success({ entries: (pages[page - 1] ?? []).map(entry), isLastPage: false, pageCount });
  });
  for (let tap = 0; tap < 9; tap++) await list.loadMore();
  expect([list.state.entries.map(({ id }) => id), requests]).toEqual([shown, asked]);
});
