/*
 * Accepts a legal text with a real UserDataCubit and a stubbed repository, once with a version and
 * once without, and checks the repository calls together with the unread counts.
 */
import { expect, test, vi } from 'vitest';
import { success } from '#core/Result.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { TermsAcceptanceCubit } from './TermsAcceptanceCubit.ts';

test.each([
  [4, [[7, 4]]],
  [null, []],
])('of a text with the version %s, the backend hears %j, which counts no messages anew', async (version, calls) => {
  const counts: (number | null)[] = [];
  const user = new UserDataCubit(
    {} as never,
    () => null,
    ({ unread_count }) => counts.push(unread_count),
  );
  user.setSignedInUser(7, { ...emptyUserProfile, unread_count: 3 });
  const updateTermsVersion = vi.fn(async () => success(emptyUserProfile));
  const terms = new TermsAcceptanceCubit({ updateTermsVersion } as never, user);
  terms.setContent({ description: 'Terms', kind: 'terms', version });
  await terms.accept();
  // Version 4 accepted by user 7 gives the call [7, 4]. The single 3 comes from setSignedInUser;
  // accepting adds no second count.
  expect([updateTermsVersion.mock.calls, counts]).toEqual([calls, [3]]);
});
