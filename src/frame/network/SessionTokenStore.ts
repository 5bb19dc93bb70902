import { secureStore } from '#platform/secureStore.ts';

const key = 'KVX_TOKEN';

/** The backend knows the user by a cookie, which the app keeps itself. */
export class SessionTokenStore {
  #token: string | null = null;
  /** Counts the sessions that were ended: what was asked in one of them says nothing about the next. */
  endedSessions = 0;

  async readSessionToken(): Promise<string | null> {
    this.#token ??= await secureStore.read(key);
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
