import { dequal } from 'dequal';

export type Listener<State> = (state: State) => void;

/** Anything that ends with the page or service that made it. */
export interface Closable {
  close(): void;
}

/**
 * Holds one state and tells its listeners of each change.
 *
 * Every listener hears every emission, at once and in order: flags that are true in a single
 * emission ("show this message now") depend on it.
 */
export class Cubit<State> implements Closable {
  /** The values to which `copy` returns the fields that are meant for one emission only. */
  protected readonly oneShot: Partial<State> = {};

  #state: State;
  #closed = false;
  #undelivered: State[] = [];
  readonly #listeners = new Set<Listener<State>>();

  constructor(initial: State) {
    this.#state = initial;
  }

  get state(): State {
    return this.#state;
  }

  get isClosed(): boolean {
    return this.#closed;
  }

  subscribe(listener: Listener<State>): () => void {
    this.#listeners.add(listener);
    return () => this.#listeners.delete(listener);
  }

  close(): void {
    this.#closed = true;
    this.#listeners.clear();
  }

  /** The next state: the current one with these changes and its one-shot fields lowered. */
  protected copy(changes: Partial<State>): State {
    return { ...this.#state, ...this.oneShot, ...changes };
  }

  protected emit(next: State): void {
    if (this.#closed || dequal(next, this.#state)) return;
    this.#state = next;
    this.#undelivered.push(next);
    // A listener that emits finds the outer loop running: its state goes out after the current one.
    if (this.#undelivered.length > 1) return;
    for (let state = next; this.#undelivered.length; state = this.#undelivered[0] as State) {
      for (const listener of [...this.#listeners]) this.#tell(listener, state);
      this.#undelivered.shift();
    }
  }

  #tell(listener: Listener<State>, state: State): void {
    try {
      listener(state);
    } catch (error) {
      // One failing listener must not keep the news from the others; the error still surfaces as uncaught.
      queueMicrotask(() => {
        throw error;
      });
    }
  }
}
