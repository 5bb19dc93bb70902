import { secureStore } from '#platform/secureStore.ts';

const key = 'KVX_TOKEN';

/** The backend knows the user by a cookie, which the app keeps itself. */
export class SessionTokenStore {
  /** Undefined until there was one. What was removed stays so, whatever another tab keeps. */
  #token: string | null | undefined;
  #session = new AbortController();

  /** Aborts when the present session ends: what was asked in it says nothing about the next. */
  get sessionEnd(): AbortSignal {
    return this.#session.signal;
  }

  async readSessionToken(): Promise<string | null> {
    if (this.#token !== undefined) return this.#token;
    const stored = await secureStore.read(key);
    // A session may have begun or ended meanwhile. What can't be read for a moment is asked for again.
    if (this.#token === undefined && stored !== null) this.#token = stored;
    return this.#token ?? null;
  }

  /** That of a session which begins here. */
  async saveSessionToken(token: string): Promise<void> {
    this.#token = token;
    await secureStore.write(key, token);
  }

  /** Any answer may renew it. Another tab may have begun a session since, which is no business of this one. */
  async replaceSessionToken(token: string | null): Promise<void> {
    const own = this.#token ?? null;
    this.#token = token;
    if (own !== (await secureStore.read(key))) return;
    await (token === null ? secureStore.remove(key) : secureStore.write(key, token));
  }

  /** For whoever uses the app from now on. */
  startSession(): void {
    const ended = this.#session;
    this.#session = new AbortController();
    ended.abort();
  }

  async removeSessionToken(): Promise<void> {
    this.startSession();
    await this.replaceSessionToken(null);
  }
}
