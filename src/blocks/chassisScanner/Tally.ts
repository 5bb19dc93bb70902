import { isChassisNumber } from './chassisNumber.ts';

/** Several readings of the same place, of which the most frequent counts. */
export class Tally {
  readonly #times = new Map<string, number>();

  add(read: string): void {
    if (isChassisNumber(read)) this.#times.set(read, (this.#times.get(read) ?? 0) + 1);
  }

  /** Null until a whole chassis number was read. */
  get best(): string | null {
    const [first] = [...this.#times].sort(([, one], [, other]) => other - one);
    return first?.[0] ?? null;
  }
}
