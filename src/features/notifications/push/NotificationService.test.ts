/*
 * Tests the notification service against a fake push platform and backend, with the real user, app
 * data and navigation holders. The fakes keep the callbacks the service registers, so a test can
 * deliver a message, tap a notice or bring the app back by calling hear, tap or comeBack. Tokens
 * are numbered, and deleting one moves on to the next, which shows in the sent list which token
 * the backend got. Navigation, mocks and counters are shared by all tests, so each start builds on
 * what came before.
 */
import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { pageCover } from '#frame/pageCover.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { PushData } from '#platform/PushMessaging.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { NotificationService } from './NotificationService.ts';

let tokens = 1;
let comeBack: () => void;
// The mock is hoisted above the imports. That works because comeBack is only assigned when the
// service registers its listener, not when the factory runs.
vi.mock('#frame/comingBack.ts', () => ({
  onComingBack: (listener: () => void) => {
    comeBack = listener;
  },
}));
let hear: (data: PushData) => void;
let tap: (data: PushData) => void;
const showNotice = vi.fn(async () => undefined);
const push = {
  requestPermission: async () => true,
  readToken: async () => `token ${tokens}`,
  deleteToken: vi.fn(async () => {
    // Makes deleting slow on purpose. A registration that did not wait for it would still read the
    // old number.
    await new Promise(resolve => setTimeout(resolve));
    tokens++;
  }),
  listen: async ({ onMessage, onOpened }: Record<'onMessage' | 'onOpened', typeof hear>) => {
    hear = onMessage;
    tap = onOpened;
  },
  showNotice,
};

const sent: string[] = [];
const updateCurrentDevice = async (token: string) => {
  sent.push(token);
  return success(undefined);
};
const appData = new AppDataCubit({ updateCurrentDevice } as never, {} as never);
let user: UserDataCubit;
const navigation = new NavigationService();
registerSingle(NavigationService, () => navigation);
const fetchOne = vi.fn();
const signIn = (id: number) => user.setSignedInUser(id, { ...emptyUserProfile, id });

/** With the user of last time. */
async function startApp(): Promise<void> {
  user = new UserDataCubit({ clearUserLocalData: async () => undefined } as never, () => null);
  const load = vi.fn();
  // Vehicles and content are left out: no message here carries a vin or is about news or offers,
  // so the service does not reach for them.
  const others = { navigation, notifications: { fetchOne }, inbox: { load }, homeSections: { load } };
  await new NotificationService({ push, appData, user, ...others } as never).start();
}

test('the backend hears at every start how it reaches the user, and reaches nobody who has signed out', async () => {
  await startApp();
  signIn(7);
  await vi.waitUntil(() => sent.length === 1);
  await user.resetSignedOutUser();
  signIn(8);
  await vi.waitUntil(() => sent.length === 2);
  await startApp();
  await vi.waitUntil(() => sent.length === 3);
  // The first start, with nobody signed in, deletes token 1, so user 7 gets token 2. Signing out
  // deletes that one, so user 8 gets token 3, and the next start sends it again unchanged.
  expect(sent).toEqual(['token 2', 'token 3', 'token 3']);

  push.deleteToken.mockRejectedValueOnce(new Error('No connection.'));
  await user.resetSignedOutUser();
  // The failed deletion leaves the number at 3. Coming back has an effect only once the service
  // has noticed the failure, so it is repeated until the retry has raised the number to 4.
  await vi.waitUntil(() => {
    comeBack();
    return tokens === 4;
  });
});

test.each([
  ['signed in', 1, true, true],
  ['signed out', 0, false, true],
  ['signed out, with the app in front,', 1, false, false],
])('of one message, somebody who is %s sees %i', async (_, notices, isSignedIn, hidden) => {
  vi.stubGlobal('document', { hidden });
  await startApp();
  if (isSignedIn) signIn(7);
  else await user.resetSignedOutUser();
  // The mock is shared, so notices from earlier cases would be counted as well.
  showNotice.mockClear();
  hear({ type: 'service', message_title: 'Your car is ready' });
  // Needs no waiting, because the service calls showNotice before its first await.
  expect(showNotice).toHaveBeenCalledTimes(notices);
});

test.each([
  ['is there first', success({ id: 1 })],
  ['can not be had', failure({ message: 'Gone' })],
])('of two notices tapped one after the other the last one opens, also when the first %s', async (_, first) => {
  await startApp();
  signIn(7);
  navigation.goToRoute('/home');
  const answers: ((answer: unknown) => void)[] = [];
  // Each request stays open until its test answers it, in the order of the taps.
  fetchOne.mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  for (const id of ['1', '2']) tap({ type: 'alert', notification_id: id });
  await vi.waitUntil(() => answers.length === 2);
  answers[0]?.(first);
  await new Promise(resolve => setTimeout(resolve));
  // The outdated first answer must neither open its entry nor show its failure message.
  expect([navigation.currentPage?.path, messageStrip.state]).toEqual(['/home', null]);
  answers[1]?.(success({ id: 2 }));
  await vi.waitUntil(() => navigation.currentPage?.path === '/alertDetails');
  expect(navigation.currentPage && navigation.argsOf(navigation.currentPage)).toMatchObject({ entry: { id: 2 } });
});

test('who comes back from the last of several notices does not wait for an earlier one', async () => {
  await startApp();
  signIn(7);
  navigation.goToRoute('/home');
  // The first request never ends. The cover must still be gone once the second entry has opened
  // and been left again.
  fetchOne.mockReturnValueOnce(new Promise(() => undefined)).mockResolvedValueOnce(success({ id: 2 }));
  for (const id of ['1', '2']) tap({ type: 'alert', notification_id: id });
  await vi.waitUntil(() => navigation.currentPage?.path === '/alertDetails');
  navigation.popIfPossible();
  expect([navigation.currentPage?.path, pageCover.state]).toEqual(['/home', false]);
});
