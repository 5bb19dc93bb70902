/*
 * Checks that the locator copes with answers that come late, fail or belong to an earlier choice.
 * openLocator gives a bloc whose branches are answered at once, while places and closure messages
 * wait in a queue. Each test takes the waiting calls from it with nextCall and answers them in the
 * order it wants to try.
 */
import { expect, test, vi } from 'vitest';
import { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { failure, success } from '#core/Result.ts';
import { type BranchModel, branchesFromJson } from '#data/models/branch.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { registerServices } from '#frame/registerServices.ts';
import { LocatorBloc } from './LocatorBloc.ts';

/**
 * vi.mock is moved above the imports, so the mock it uses has to be hoisted too.
 */
const getUserLocation = vi.hoisted(() => vi.fn());
vi.mock('#platform/geolocation.ts', () => ({ isLocationUsable: async () => true, getUserLocation }));
getUserLocation.mockResolvedValue({ latitude: 25, longitude: 55 });

// Has to run before the first get, which looks up what is registered here.
registerServices();
vi.spyOn(get(AnalyticsService), 'executeEvent').mockImplementation(() => undefined);

const [showroom, otherShowroom, station] = branchesFromJson([
  { id: 1, name: 'Deira', categories: ['showroom'] },
  { id: 2, name: 'Al Quoz', categories: ['showroom'] },
  { name: 'Fuel' },
]) as [BranchModel, BranchModel, BranchModel];

type Answer = (value: unknown) => void;

/** A locator that shows its showrooms, and the answers that its later calls still wait for. */
async function openLocator() {
  const waiting: Answer[] = [];
  // Puts the resolver into the queue and leaves the call open until the test answers it.
  const hold = () => new Promise<never>(resolve => waiting.push(value => resolve(success(value) as never)));
  const repository = new LocatorRepository(get(ApiClient));
  vi.spyOn(repository, 'nearbyBranches').mockResolvedValue(success([showroom, otherShowroom]));
  vi.spyOn(repository, 'nearbyPlaces').mockImplementation(hold);
  vi.spyOn(repository, 'branchClosureMessage').mockImplementation(hold);
  const locator = new LocatorBloc(repository, get(AnalyticsService));
  locator.add({ type: 'LocatorBranchesRequested' });
  await vi.waitFor(() => expect(locator.state.shownBranches).toHaveLength(2));
  // Takes the oldest waiting call, and waits for one if the queue is still empty.
  const nextCall = () => vi.waitUntil(() => waiting.shift());
  return { locator, repository, nextCall };
}

test('stations that come late do not show among the showrooms', async () => {
  const { locator, nextCall } = await openLocator();
  locator.add({ type: 'LocatorTabSelected', tab: 'gasStation' });
  const answerStations = await nextCall();
  locator.add({ type: 'LocatorTabSelected', tab: 'showroom' });
  await vi.waitFor(() => expect(locator.state.shownBranches).toHaveLength(2));
  // Collects each list from here on, since stations that showed only for a moment would be gone
  // from the final state.
  const shown: unknown[] = [];
  locator.subscribe(({ shownBranches }) => shown.push(shownBranches));
  answerStations([station]);
  // No branch has this category, so the empty list proves that the bloc has gone on since the
  // stations were answered.
  locator.add({ type: 'LocatorTabSelected', tab: 'parts' });
  await vi.waitFor(() => expect(locator.state.shownBranches).toEqual([]));
  expect(shown).not.toContainEqual([station]);
});

test('another try for stations keeps the showrooms', async () => {
  const { locator, repository, nextCall } = await openLocator();
  // Fails once only; the next call is held like the others.
  vi.mocked(repository.nearbyPlaces).mockResolvedValueOnce(failure({ kind: 'server', message: 'Later', code: null }));
  locator.add({ type: 'LocatorTabSelected', tab: 'gasStation' });
  await vi.waitFor(() => expect(locator.state.status).toBe('completedWithFailure'));
  locator.add({ type: 'LocatorTabSelected', tab: 'gasStation' });
  const answerStations = await nextCall();
  answerStations([station]);
  // Two empty objects match any two branches: the showrooms are still kept beside the station.
  await vi.waitFor(() => expect(locator.state).toMatchObject({ shownBranches: [station], branches: [{}, {}] }));
});

test('a device that does not know where it is says so once, not whenever its user comes back', async () => {
  const { locator, repository, nextCall } = await openLocator();
  const messages: unknown[] = [];
  locator.subscribe(({ message }) => message && messages.push(message));
  // Only this first look for the position finds nothing; later ones would succeed.
  getUserLocation.mockResolvedValueOnce(null);
  locator.add({ type: 'LocatorTabSelected', tab: 'gasStation' });
  (await nextCall())([station]);
  await vi.waitFor(() => expect(messages).toHaveLength(1));
  locator.add({ type: 'LocatorResumed' });
  // Leaves time for a second call to start, so that its absence means something.
  await new Promise(resolve => setTimeout(resolve));
  expect(repository.nearbyPlaces).toHaveBeenCalledOnce();
});

test('only the branch that is still chosen tells why it is closed', async () => {
  const { locator, nextCall } = await openLocator();
  locator.add({ type: 'LocatorBranchSelected', branch: showroom });
  const answerFirst = await nextCall();
  locator.add({ type: 'LocatorBranchSelected', branch: otherShowroom });
  const answerSecond = await nextCall();
  // The answer for the first branch comes after the second was chosen, and must leave the notice
  // empty.
  answerFirst('Deira is closed.');
  await Promise.resolve();
  expect(locator.state.closureNotice).toBeNull();
  answerSecond('Al Quoz is closed.');
  await vi.waitFor(() => expect(locator.state.closureNotice).toBe('Al Quoz is closed.'));
});

test('why a showroom is closed is not told of its service centre', async () => {
  const { locator, nextCall } = await openLocator();
  // The same branch is chosen under both tabs, so its id alone can't tell which answer is the
  // current one.
  const both = { ...showroom, categories: ['showroom', 'service'] } as BranchModel;
  locator.add({ type: 'LocatorBranchSelected', branch: both });
  const answerShowroom = await nextCall();
  locator.add({ type: 'LocatorTabSelected', tab: 'service' });
  locator.add({ type: 'LocatorBranchSelected', branch: both });
  const answerService = await nextCall();
  answerService('');
  // The empty text is the service centre's answer. The showroom's comes after it and must not
  // replace it.
  await vi.waitFor(() => expect(locator.state.closureNotice).toBe(''));
  answerShowroom('Deira is closed.');
  await new Promise(resolve => setTimeout(resolve));
  expect(locator.state.closureNotice).toBe('');
});
