import { recordUncaughtError } from '#platform/crashReports.ts';
import { stateStore } from './storage/stateStore.ts';
import { storageTokens } from './storage/tokens.ts';

type Reset = () => void | Promise<void>;

const resets: Reset[] = [];

/** Whoever holds a user's data names here how to let go of it, so that the next user finds nothing. */
export function resetOnSignOut(reset: Reset): void {
  resets.push(reset);
}

/** Runs after signing out, after deleting the account and when the session has expired. */
export async function clearPersistedState(): Promise<void> {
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
