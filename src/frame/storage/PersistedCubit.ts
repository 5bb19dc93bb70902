import { Cubit } from '#core/Cubit.ts';
import { stateStore } from './stateStore.ts';
import type { StorageToken } from './tokens.ts';

interface Persistence<State> {
  token: StorageToken;
  initial: State;
  /** Reads the stored form; throws on what it can't read, and the holder starts from its initial state. */
  read: (stored: unknown) => State;
  write?: (state: State) => unknown;
}

/** A holder that starts from the state in which the app last left it. */
export abstract class PersistedCubit<State> extends Cubit<State> {
  readonly #persistence: Persistence<State>;

  constructor(persistence: Persistence<State>) {
    super(restore(persistence));
    this.#persistence = persistence;
  }

  /** Stores the current state; needed by itself only after the store was cleared. */
  persist(): void {
    const { token, write = state => state } = this.#persistence;
    stateStore.write(token, write(this.state));
  }

  protected override emit(next: State): void {
    const before = this.state;
    super.emit(next);
    if (this.state !== before) this.persist();
  }
}

function restore<State>({ token, initial, read }: Persistence<State>): State {
  const stored = stateStore.read(token);
  if (stored === undefined) return initial;
  try {
    return read(stored);
  } catch {
    return initial;
  }
}
