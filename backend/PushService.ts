/** Texts by name, as phones get them. */
export type PushMessage = Readonly<Record<string, string>>;

type Listener = (message: PushMessage) => void;

/** Plays the push service of the phone makers: brings messages to devices, and keeps them for one that is away. */
export class PushService {
  readonly #listeners = new Map<string, Listener>();
  readonly #waiting = new Map<string, PushMessage[]>();

  send(token: string, message: PushMessage): void {
    const listener = this.#listeners.get(token);
    if (listener) listener(message);
    else this.#waiting.set(token, [...(this.#waiting.get(token) ?? []), message]);
  }

  /** Answers what stops it. */
  listen(token: string, listener: Listener): () => void {
    this.#listeners.set(token, listener);
    for (const message of this.#waiting.get(token) ?? []) listener(message);
    this.#waiting.delete(token);
    return () => {
      if (this.#listeners.get(token) === listener) this.#listeners.delete(token);
    };
  }
}
