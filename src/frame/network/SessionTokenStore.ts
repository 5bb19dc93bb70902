import { secureStore } from '#platform/secureStore.ts';

const key = 'KVX_TOKEN';

/** The backend knows the user by a cookie, which the app keeps itself. */
export class SessionTokenStore {
  /** Undefined until it was read. What was removed stays so, even when the key store fails to forget it. */
  #token: string | null | undefined;
  #session = new AbortController();

  /** Aborts when the present session ends: what was asked in it says nothing about the next. */
  get sessionEnd(): AbortSignal {
    return this.#session.signal;
  }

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

  /** For whoever uses the app from now on. */
  startSession(): void {
    const ended = this.#session;
    this.#session = new AbortController();
    ended.abort();
  }

  async removeSessionToken(): Promise<void> {
    const own = this.#token;
    this.#token = null;
    this.startSession();
    // Another tab may have begun a session since, which is no business of this one.
    if (own === undefined || own === (await secureStore.read(key))) await secureStore.remove(key);
  }
}
