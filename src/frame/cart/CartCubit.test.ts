/*
 * Runs the basket's cubit against repositories made of a few functions, to see what it believes
 * when answers are lost, refused or incomplete. After a lost answer the cubit loads the basket
 * again and judges by its content whether the change was made. The later tests cover paid pieces,
 * the gaps in a checkout's answer and the rank of the user's record.
 */
import { expect, test } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { cartFromJson, productFromJson } from '#data/models/store.ts';
import { CartCubit } from './CartCubit.ts';
import type { CartRepository } from './CartRepository.ts';

const cap = productFromJson({ id: 20050, product_title: 'Cap' });
/**
 * With 0 the list is empty, rather than holding a line of quantity 0: a removed line is recognised
 * by its absence.
 */
const holding = (quantity: number, country_id = 1) => {
  const line = { id: 7, quantity, product: cap };
  return cartFromJson({
    line_items: quantity ? [{ line_item: line }] : [],
    additional_information: { total_items: quantity, country_id },
  });
};
const noAnswer = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const refused = failure({ kind: 'server', message: 'Sold out', code: 'out_of_stock', status: 422 } as const);

/** A basket with two caps whose changes get no answer, while it then holds so many. */
async function basket(held: number) {
  const change = async () => noAnswer;
  const carts = [holding(2)];
  // The first load takes the two caps out of `carts`; each later one finds it empty and gets what
  // the basket holds by then.
  const loadCart = async () => success(carts.pop() ?? holding(held));
  const repository = { loadCart, addItem: change, changeItem: change, deleteItem: change, clearCart: change };
  const cubit = new CartCubit(repository as unknown as CartRepository);
  await cubit.load();
  return cubit;
}

/**
 * A line from another copy of the basket will do, since the cubit finds lines by their id alone.
 */
const [line] = holding(2).line_items ?? [];
if (!line) throw new Error('The basket is empty.');

test.each([
  ['add', 3, (cart: CartCubit) => cart.add(cap, 'collection', 1)],
  ['changeQuantity', 5, (cart: CartCubit) => cart.changeQuantity(line, 5)],
  ['remove', 0, (cart: CartCubit) => cart.remove(line)],
  ['clear', 0, (cart: CartCubit) => cart.clear()],
] as const)('when the answer to "%s" was lost, the basket tells whether it was done', async (_, held, act) => {
  // Adding one cap to two counts as done once the basket holds 3. With 2 still in it, none of the
  // four changes can be seen, so the failure stands.
  const done = await basket(held);
  expect([(await act(done)).ok, done.state.totalItems]).toEqual([true, held]);
  const undone = await basket(2);
  expect([(await act(undone)).ok, undone.state.totalItems]).toEqual([false, 2]);
});

test('what another device has put in is not taken for what was added here', async () => {
  const mats = productFromJson({ id: 10050, product_title: 'Mats' });
  // The count rises from 2 to 3, but through caps. The mats stay at 0, so the failure is passed
  // on.
  expect(await (await basket(3)).add(mats, 'accessories', 1)).toEqual(noAnswer);
});

test.each([
  ['answered', success(holding(1)), true, ['1 -> 1', 'delete 2']],
  ['refused', refused, true, ['1 -> 1', 'delete 2']],
  ['lost', noAnswer, false, ['1 -> 1']],
])('paid pieces leave their lines: %s', async (_, answer, isDone, requests) => {
  const sent: string[] = [];
  const request = (name: string) => {
    sent.push(name);
    return Promise.resolve(answer);
  };
  const cubit = new CartCubit({
    loadCart: async () => success(holding(3)),
    changeItem: (id: number, quantity: number) => request(`${id} -> ${quantity}`),
    deleteItem: (id: number) => request(`delete ${id}`),
  } as unknown as CartRepository);
  // The first line keeps 3 - 2 = 1 piece, hence "1 -> 1"; the second is paid in full and deleted.
  // A refusal doesn't stop the loop, while a lost answer ends it before the second line.
  const lines = [
    { id: 1, held: 3, paid: 2 },
    { id: 2, held: 1, paid: 1 },
  ];
  expect([await cubit.takeOut(lines), sent]).toEqual([isDone, requests]);
});

test.each([
  ['no list of goods', null],
  ['an empty one', []],
])('the answer to a checkout may leave out what is known, with %s', async (_, line_items) => {
  // It names neither a count nor a country. The 2 is added up from the lines that were kept, and
  // country 4 stays from the state before.
  const answer = cartFromJson({ line_items, additional_information: { redirect_url: '/pay' } });
  const cubit = new CartCubit({
    loadCart: async () => success(holding(2, 4)),
    checkOut: async () => success(answer),
  } as unknown as CartRepository);
  await cubit.load();
  const goods = { line_items: holding(2).line_items };
  expect(await cubit.checkOut({} as never)).toEqual(success({ ...answer, ...goods }));
  expect(cubit.state).toMatchObject({ totalItems: 2, countryId: 4 });
});

test('the costs stay known when the answer to a checkout is empty', async () => {
  const cubit = new CartCubit({
    loadCart: async () => success(holding(2, 4)),
    checkOut: async () => success(cartFromJson({})),
  } as unknown as CartRepository);
  // Nothing was loaded before. An answer without lines and summary makes the cubit load the
  // basket, and that becomes the result.
  expect(await cubit.checkOut({} as never)).toEqual(success(holding(2, 4)));
  expect(cubit.state.cart?.additional_information).toMatchObject({ total_items: 2 });
});

test("what is known of the basket counts more than what the user's record says of it", async () => {
  const cubit = new CartCubit({ loadCart: async () => success(holding(4, 3)) } as unknown as CartRepository);
  cubit.setCartInfo({ total_items: 2, country_id: 1 });
  expect(cubit.state).toMatchObject({ totalItems: 2, countryId: 1 });
  await cubit.load();
  // Ignored now that a basket is loaded; the same call counted above, while there was none.
  cubit.setCartInfo({ total_items: 2, country_id: 1 });
  expect(cubit.state).toMatchObject({ totalItems: 4, countryId: 3 });
  cubit.reset();
  expect(cubit.state).toEqual({ cart: null, totalItems: 0, countryId: null });
});
