/*
 * Checks against a faked repository that PreLoginBloc emits its choice for every request, even
 * when the types are already there and equal to the last ones.
 */
import { expect, test, vi } from 'vitest';
import { success } from '#core/Result.ts';
import type { AuthRepository } from '#features/auth/AuthRepository.ts';
import type { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { PreLoginBloc } from './PreLoginBloc.ts';

test('the ways to register are offered each time the user asks', async () => {
  const types = [{ name: 'With a vehicle', key: 'regular', order: 1, icon: '' }];
  const appData = { state: { preLoginItems: [] } } as unknown as AppDataCubit;
  const auth = { fetchRegistrationTypes: async () => success(types) } as unknown as AuthRepository;
  const preLogin = new PreLoginBloc(appData, auth);
  const offered = vi.fn();
  preLogin.subscribe(({ choice }) => choice && offered(choice));
  for (const times of [1, 2]) {
    preLogin.add({ type: 'RegistrationRequested' });
    // The second request must wait for the first offer, since the bloc drops a request while
    // another is running.
    await vi.waitFor(() => expect(offered).toHaveBeenCalledTimes(times));
  }
  expect(offered).toHaveBeenLastCalledWith(types);
});
