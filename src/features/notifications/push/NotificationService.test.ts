import { expect, test, vi } from 'vitest';
import { success } from '#core/Result.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { PushData } from '#platform/PushMessaging.ts';
import { NotificationService } from './NotificationService.ts';

let tokens = 1;
let comeBack: () => void;
vi.mock('#frame/comingBack.ts', () => ({
  onComingBack: (listener: () => void) => {
    comeBack = listener;
  },
}));
let hear: (data: PushData) => void;
const showNotice = vi.fn(async () => undefined);
const push = {
  requestPermission: async () => true,
  readToken: async () => `token ${tokens}`,
  deleteToken: vi.fn(async () => {
    await new Promise(resolve => setTimeout(resolve));
    tokens++;
  }),
  listen: async ({ onMessage }: { onMessage: typeof hear }) => {
    hear = onMessage;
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
const signIn = (id: number) => user.setSignedInUser(id, { ...emptyUserProfile, id });

/** With the user of last time. */
async function startApp(): Promise<void> {
  user = new UserDataCubit({ clearUserLocalData: async () => undefined } as never, () => null);
  await new NotificationService({ push, appData, user, inbox: { load: vi.fn() } } as never).start();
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
  expect(sent).toEqual(['token 2', 'token 3', 'token 3']);

  push.deleteToken.mockRejectedValueOnce(new Error('No connection.'));
  await user.resetSignedOutUser();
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
  showNotice.mockClear();
  hear({ type: 'service', message_title: 'Your car is ready' });
  expect(showNotice).toHaveBeenCalledTimes(notices);
});
