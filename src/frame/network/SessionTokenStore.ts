import { secureStore } from '#platform/secureStore.ts';

const key = 'KVX_TOKEN';

/** The backend knows the user by a cookie, which the app keeps itself. */
export class SessionTokenStore {
  /** Undefined until it was read. What was removed stays so, even when the key store fails to forget it. */
  #token: string | null | undefined;
  /** Counts the sessions that were ended: what was asked in one of them says nothing about the next. */
  endedSessions = 0;

  async readSessionToken(): Promise<string | null> {
    if (this.#token !== undefined) return this.#token;
    const stored = await secureStore.read(key);
    // A session may have begun or ended meanwhile.
    if (this.#token === undefined) this.#token = stored;
    return this.#token;
  }

  async saveSessionToken(token: string): Promise<void> {
    this.#token = token;
    await secureStore.write(key, token);
  }

  async removeSessionToken(): Promise<void> {
    this.#token = null;
    this.endedSessions++;
    await secureStore.remove(key);
  }
}
