import { expect, test } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { cartFromJson, productFromJson } from '#data/models/store.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { CartCubit } from './CartCubit.ts';
import type { CartRepository } from './CartRepository.ts';

const cap = productFromJson({ id: 20050, product_title: 'Cap' });
const holding = (quantity: number, country_id = 1) => {
  const line = { id: 7, quantity, product: cap };
  return cartFromJson({
    line_items: quantity ? [{ line_item: line }] : [],
    additional_information: { total_items: quantity, country_id },
  });
};
const noAnswer = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
const refused = failure({ kind: 'server', message: 'Sold out', code: 'out_of_stock' } as const);

/** A basket whose changes are answered like this, while it then holds so many. */
function basket(answer: ApiResult<unknown>, held: number) {
  const change = async () => answer;
  const repository = { addItem: change, changeItem: change, deleteItem: change, clearCart: change };
  const cubit = new CartCubit({
    ...repository,
    loadCart: async () => success(holding(held)),
  } as unknown as CartRepository);
  cubit.setCartInfo({ total_items: 2, country_id: 1 });
  return cubit;
}

const [line] = holding(2).line_items ?? [];
if (!line) throw new Error('The basket is empty.');

test.each([
  ['add', 3, (cart: CartCubit) => cart.add(cap, 'collection', 1), false],
  ['changeQuantity', 5, (cart: CartCubit) => cart.changeQuantity(line, 5), false],
  ['remove', 0, (cart: CartCubit) => cart.remove(line), true],
  ['clear', 0, (cart: CartCubit) => cart.clear(), false],
] as const)('after a failed "%s" the basket tells whether it was done', async (_, held, act, isDoneIfGone) => {
  const done = basket(noAnswer, held);
  expect([(await act(done)).ok, done.state.totalItems]).toEqual([true, held]);
  const undone = basket(noAnswer, 2);
  expect([(await act(undone)).ok, undone.state.totalItems]).toEqual([false, 2]);
  expect((await act(basket(refused, held))).ok).toBe(isDoneIfGone);
  expect(await act(basket(refused, 2))).toEqual(refused);
});

test('what another device has put in is not taken for what was added here', async () => {
  const mats = productFromJson({ id: 10050, product_title: 'Mats' });
  expect(await basket(noAnswer, 3).add(mats, 'accessories', 1)).toEqual(noAnswer);
});

test.each([
  ['answered', success(cartFromJson({})), true, ['1 -> 1', 'delete 2']],
  ['refused', refused, true, ['1 -> 1', 'delete 2']],
  ['lost', noAnswer, false, ['1 -> 1']],
])('paid pieces leave their lines: %s', async (_, answer, isDone, requests) => {
  const sent: string[] = [];
  const request = (name: string) => {
    sent.push(name);
    return Promise.resolve(answer);
  };
  const cubit = new CartCubit({
    loadCart: async () => noAnswer,
    changeItem: (id: number, quantity: number) => request(`${id} -> ${quantity}`),
    deleteItem: (id: number) => request(`delete ${id}`),
  } as unknown as CartRepository);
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

test('a late answer brings back neither an older basket nor that of the former user', async () => {
  const answers: ((result: ApiResult<unknown>) => void)[] = [];
  const cubit = new CartCubit({ loadCart: () => new Promise(resolve => answers.push(resolve)) } as never);
  const requests = [cubit.load(), cubit.load(), cubit.load()];
  answers[1]?.(success(holding(4, 3)));
  answers[0]?.(success(holding(1)));
  await Promise.all(requests.slice(0, 2));
  cubit.setCartInfo({ total_items: 2, country_id: 1 });
  expect(cubit.state).toMatchObject({ totalItems: 4, countryId: 3 });
  cubit.reset();
  answers[2]?.(success(holding(9)));
  await requests[2];
  expect(cubit.state).toEqual({ cart: null, totalItems: 0, countryId: null });
});
