import { expect, test, vi } from 'vitest';
import { emptyUserProfile } from '#data/models/user.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { TermsAcceptanceCubit } from './TermsAcceptanceCubit.ts';

test.each([
  [4, [[7, 4]]],
  [null, []],
])('of a text with the version %s, the backend hears %j', async (version, calls) => {
  const updateTermsVersion = vi.fn(async () => ({ ok: true, value: emptyUserProfile }));
  const users = { updateTermsVersion } as unknown as UserRepository;
  const terms = new TermsAcceptanceCubit(users);
  terms.setContent({ description: 'Terms', kind: 'terms', version });
  await terms.accept(7);
  expect(updateTermsVersion.mock.calls).toEqual(calls);
});
