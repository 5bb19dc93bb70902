import { recordUncaughtError } from '#platform/crashReports.ts';
import { get } from './locator.ts';
import { SessionTokenStore } from './network/SessionTokenStore.ts';
import { preferences } from './storage/preferences.ts';
import { stateStore } from './storage/stateStore.ts';
import { storageTokens } from './storage/tokens.ts';
import { UserRepository } from './user/UserRepository.ts';

type Reset = () => void | Promise<void>;

const resets: Reset[] = [];

/** Whoever holds a user's data names here how to let go of it, so that the next user finds nothing. */
export function resetOnSignOut(reset: Reset): void {
  resets.push(reset);
}

/** Runs after signing out, after deleting the account and when the session has ended. */
export async function clearPersistedState(): Promise<void> {
  await Promise.all([runAnyway(() => get(SessionTokenStore).removeSessionToken()), forgetUser()]);
  // Last: if the app ends before, the next start finds that the backend refuses him, and clears the rest.
  const isForgotten = await get(UserRepository).deleteStoredLoggedInId();
  // Then the next start empties the key store, as after a new installation.
  if (!isForgotten) await preferences.remove('is_first_launch');
}

/** All that the device keeps of a user, except that he is signed in. */
export async function forgetUser(): Promise<void> {
  // These belong to the device, not to the user.
  const cleared = stateStore.clear([storageTokens.language, storageTokens.countries, storageTokens.localization]);
  await Promise.all([cleared, ...resets.map(runAnyway)]);
}

/** One that fails, say because the key store refuses, must not keep the others from letting go. */
const runAnyway = async (reset: Reset): Promise<void> => {
  try {
    await reset();
  } catch (error) {
    recordUncaughtError(error);
  }
};
