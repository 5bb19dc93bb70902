/*
 * Tests which home sections are visible, how the services menu merges new entries, and when
 * HomeSectionsCubit fetches, drops or keeps sections. Raw objects from item and section go through
 * homeSectionsFromJson first, so the models are built as from a reply. The repositories are stubs
 * with fetchHomeSections alone, and the context is a function, which lets a test change the
 * vehicle between two calls.
 */
import { expect, test, vi } from 'vitest';
import { success } from '#core/Result.ts';
import { homeSectionsFromJson, type MenuSectionModel } from '#data/models/menu.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { type HomeRepository, visibleSections } from './HomeRepository.ts';
import { type HomeContext, HomeSectionsCubit } from './HomeSectionsCubit.ts';
import { ServicesMenuCubit } from './ServicesMenuCubit.ts';

const item = (id: number, status = 'active', name = `Entry ${id}`) => ({ id, name, key: 'faq', status });
const section = (id: number, menu_items?: unknown[]) => ({ id, order: id, name: `Section ${id}`, menu_items });
const idsOf = (sections: ReturnType<typeof visibleSections>) =>
  sections.map(({ id, menu_items }) => [id, menu_items?.map(entry => entry.id) ?? null]);

test('hidden entries go, and empty sections unless a section has no menu at all', () => {
  const menus = [
    section(1, [item(1), item(2, 'hide')]),
    section(2, [item(3, 'hide')]),
    section(3, [item(4, 'inactive')]),
  ];
  // Section 2 loses its only entry and goes with it, while an inactive entry still counts as
  // visible.
  expect(idsOf(visibleSections(homeSectionsFromJson(menus)))).toEqual([
    [1, [1]],
    [3, [4]],
  ]);
  // Section 4 comes without menu_items, and its mere presence keeps the emptied section 2 in the
  // list.
  expect(idsOf(visibleSections(homeSectionsFromJson([...menus, section(4)])))).toEqual([
    [1, [1]],
    [2, []],
    [3, [4]],
    [4, null],
  ]);
});

test("the menu keeps the user's order with new contents, and follows the backend when its entries change", () => {
  const menu = new ServicesMenuCubit();
  const receive = (...items: ReturnType<typeof item>[]) =>
    menu.setMenuItems(homeSectionsFromJson([section(1, items)])[0]?.menu_items ?? []);
  const names = () => menu.state.menuItems.map(({ name }) => name);
  receive(item(1), item(2), item(3));
  // The order is now 2, 3, 1, which the next delivery in the order 1, 2, 3 must not undo.
  menu.reorderMenuItems(0, 2);
  receive(item(1, 'active', 'One'), item(2), item(3));
  expect(names()).toEqual(['Entry 2', 'Entry 3', 'One']);
  // As many entries as before, but 4 stands in for 2: only two ids are found again, so the
  // received order wins.
  receive(item(1), item(4), item(3));
  expect(names()).toEqual(['Entry 1', 'Entry 4', 'Entry 3']);
});

test('sections that arrive after newer ones were asked for, or after signing out, are dropped', async () => {
  // Holds the resolver of each request in the order of asking, so that a test can answer them in
  // another order.
  const answers: ((result: ApiResult<readonly MenuSectionModel[]>) => void)[] = [];
  const repository = { fetchHomeSections: () => new Promise(resolve => answers.push(resolve)) };
  const home = new HomeSectionsCubit(
    repository as unknown as HomeRepository,
    new ServicesMenuCubit(),
    () => ({}) as HomeContext,
  );
  const shown = () => home.state.sections.map(({ id }) => id);
  const answer = (load: number, id: number) => answers[load]?.(success(homeSectionsFromJson([section(id)])));

  const loads = [home.load(), home.load()];
  // The newer request is answered first; the late answer to the older one must not replace section
  // 2 with section 1.
  answer(1, 2);
  answer(0, 1);
  await Promise.all(loads);
  expect(shown()).toEqual([2]);

  const last = home.load();
  // The third request is still open here, so its answer reaches a cubit that has been reset and
  // must leave it empty.
  home.reset();
  answer(2, 3);
  await last;
  expect(shown()).toEqual([]);
});

test('sections are loaded again for another vehicle, once it is verified, and after some minutes', async () => {
  vi.useFakeTimers();
  const fetchHomeSections = vi.fn(async () => success(homeSectionsFromJson([section(1)])));
  const query = { user_id: 7, car_id: 1 };
  let status = 'pending';
  const home = new HomeSectionsCubit(
    { fetchHomeSections } as unknown as HomeRepository,
    new ServicesMenuCubit(),
    () => ({ query: { ...query }, vehicles: [{ id: 1, status }] }) as unknown as HomeContext,
  );
  await home.load();
  // Neither vehicle, status nor time has changed since the load, so following asks for nothing.
  await home.follow();
  expect(fetchHomeSections).toHaveBeenCalledTimes(1);
  query.car_id = 2;
  // Two calls at once must share one request: the count goes from 1 to 2, not to 3.
  await Promise.all([home.follow(), home.follow()]);
  expect(fetchHomeSections).toHaveBeenCalledTimes(2);
  expect(fetchHomeSections).toHaveBeenLastCalledWith(query);
  status = 'verified';
  await Promise.all([home.follow(), home.follow()]);
  expect(fetchHomeSections).toHaveBeenCalledTimes(3);
  // The fake timers move the clock as well, which makes the sections ten minutes old without
  // waiting.
  vi.advanceTimersByTime(10 * 60_000);
  await Promise.all([home.follow(), home.follow()]);
  expect(fetchHomeSections).toHaveBeenCalledTimes(4);
  vi.useRealTimers();
});

test('sections that could not be renewed stay without a word; those for another vehicle are missed', async () => {
  vi.useFakeTimers();
  const found = success(homeSectionsFromJson([section(1)]));
  const fetchHomeSections = vi.fn(async (): Promise<unknown> => ({ ok: false, failure: { message: 'Offline' } }));
  const query = { user_id: 7, car_id: 1 };
  const home = new HomeSectionsCubit(
    { fetchHomeSections } as unknown as HomeRepository,
    new ServicesMenuCubit(),
    () => ({ query: { ...query }, vehicles: [] }) as unknown as HomeContext,
  );
  // Only the next request succeeds; later ones fall back to the failing implementation above.
  fetchHomeSections.mockResolvedValueOnce(found);
  await home.load();
  const { state } = home;
  vi.advanceTimersByTime(10 * 60_000);
  // A failed renewal doesn't count as one: each further call asks again, yet the state stays as it
  // was after the load.
  for (const asked of [2, 3]) {
    await home.follow();
    expect(fetchHomeSections).toHaveBeenCalledTimes(asked);
    expect(home.state).toEqual(state);
  }
  await Promise.all([home.load(), home.load()]);
  expect(home.state).toEqual(state);
  query.car_id = 2;
  // The sections in hand belong to vehicle 1, so for vehicle 2 the failure has to show.
  await home.follow();
  await home.follow();
  expect(home.state).toMatchObject({ status: 'completedWithFailure', message: 'Offline' });
  query.car_id = 1;
  // Requests still fail, so these sections can only be the ones kept from the first load.
  await home.follow();
  expect(home.state).toMatchObject({ status: 'completedWithSuccess', sections: state.sections });
  vi.useRealTimers();
});
