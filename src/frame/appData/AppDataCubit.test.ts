/*
 * Checks with a fake repository when the push token is uploaded again.
 */
import { expect, test } from 'vitest';
import { failure, success } from '#core/Result.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { AppDataCubit } from './AppDataCubit.ts';

test('the push token is sent until the backend has taken it, and again for the next user', async () => {
  const sent: string[] = [];
  const updateCurrentDevice = async (token: string) => {
    sent.push(token);
    // The token is noted before this, so the length is 1 at the first call, which alone fails.
    return sent.length === 1 ? failure({ kind: 'server', message: '', code: null }) : success(undefined);
  };
  const appData = new AppDataCubit({ updateCurrentDevice } as unknown as UserRepository, {} as ApiClient);
  appData.setFirebaseToken('device-1');
  for (let visit = 0; visit < 3; visit++) await appData.uploadPushToken();
  // Visit one fails, visit two succeeds, visit three finds nothing to send.
  expect(sent).toEqual(['device-1', 'device-1']);
  // Without the reset the flag would stay down and device-2 would not go out.
  appData.resetAppData();
  appData.setFirebaseToken('device-2');
  await appData.uploadPushToken();
  expect(sent.slice(2)).toEqual(['device-2']);
});
