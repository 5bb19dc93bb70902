import { secureStore } from '#platform/secureStore.ts';

const key = 'KVX_TOKEN';

/** The backend knows the user by a cookie, which the app keeps itself. */
export class SessionTokenStore {
  #token: string | null = null;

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
    await secureStore.remove(key);
  }
}
