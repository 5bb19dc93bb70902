import { queue } from '#core/queue.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { secureStore } from '#platform/secureStore.ts';

const key = 'KVX_TOKEN';
/** Under which the device keeps whose session it is. */
export const loggedInIdKey = 'logged_in_id';

/** The backend knows the user by a cookie, which the app keeps itself. */
export class SessionTokenStore {
  /** Undefined until there was one. What was removed stays so, whatever another tab keeps. */
  #token: string | null | undefined;
  #session = new AbortController();
  /** A phone's key store takes its time: without a queue, an earlier cookie might be kept last. */
  readonly #inTurn = queue();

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
    await this.#inTurn(() => secureStore.write(key, token));
  }

  /** Any answer may renew it. */
  async renewSessionToken(token: string): Promise<void> {
    const former = this.#token ?? null;
    this.#token = token;
    await this.#inTurn(async () => (await this.#isKept(former)) && secureStore.write(key, token));
  }

  /** Whether the device still keeps this session: in another tab it may have ended, or that of somebody else begun. */
  async #isKept(former: string | null): Promise<boolean> {
    if (!secureStore.isShared) return true;
    const [stored, userId] = await Promise.all([secureStore.read(key), secureStore.read(loggedInIdKey)]);
    // Another tab of the same user renews it, too.
    return stored === former || (stored !== null && userId === String(get(UserDataCubit).state.loggedInID));
  }

  /** Whether another tab has renewed the session since, or begun that of somebody else. */
  async isReplaced(): Promise<boolean> {
    if (!secureStore.isShared) return false;
    const stored = await this.#inTurn(() => secureStore.read(key));
    return stored !== null && stored !== this.#token;
  }

  /** For whoever uses the app from now on. The end of the session before tells `why`. */
  startSession(why?: unknown): void {
    const ended = this.#session;
    this.#session = new AbortController();
    ended.abort(why);
  }

  async removeSessionToken(): Promise<void> {
    this.startSession();
    this.#token = null;
    await this.#inTurn(() => secureStore.remove(key));
  }
}
