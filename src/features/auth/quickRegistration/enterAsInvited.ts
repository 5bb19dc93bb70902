import type { UserProfile } from '#data/models/user.ts';
import { get } from '#frame/locator.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { clearPersistedState } from '#frame/signOut.ts';
import { takeOverUser } from '#frame/user/enterApp.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';

/** Signs the user in whose session has just begun. Somebody else may have been using the app until now. */
export async function enterAsInvited(user: UserProfile): Promise<void> {
  const tokens = get(SessionTokenStore);
  const session = await tokens.readSessionToken();
  await clearPersistedState();
  if (session) await tokens.saveSessionToken(session);
  await get(UserRepository).storeLoggedInId(user.id);
  takeOverUser(user);
}
