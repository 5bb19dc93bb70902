import { type Result, success } from '#core/Result.ts';
import { Freshness } from './Freshness.ts';
import { type ApiFailure, isRefusal, mayHaveBeenDone } from './failures.ts';

interface Source<Value> {
  /** How things are as far as the app knows. */
  known: () => Value;
  ask: () => Promise<Result<Value, ApiFailure>>;
  /** `isNews`: until now nobody knew how things are. */
  show: (value: Value, isNews: boolean) => void;
}

/** Answers what shows that a change was made, if anything does. */
type Find<Value, Made> = (now: Value, before: Value) => Made | false | undefined;

export interface ChangeOptions<Answer> {
  /** Shows what is answered. */
  takeOver?: (answer: Answer) => unknown;
  /** The user has tried before, and nobody knows how that has ended. */
  isRepeated?: boolean;
}

/**
 * Keeps true what the app shows of something that its user changes at the backend, whatever becomes of a request:
 * - An answer counts unless another change has ended since it was asked for: then the app asks anew. Nor is it shown
 *   over that to a later question.
 * - After a failure the app asks how things are. What is so by now counts as done.
 * - After a lost answer it asks before the next change as well, and sends nothing where it can't: nothing is made twice.
 */
export class Mirror<Value> {
  readonly freshness = new Freshness();
  readonly #source: Source<Value>;
  /** How much has been asked or sent. Each request has a number of its own by it. */
  #asked = 0;
  /** The last number when a change ended: what was asked until then may not know of it. */
  #changed = 0;
  /** The latest question whose answer is shown. */
  #shown = 0;
  /** A slow backend may still make a change whose answer was lost. */
  #isInDoubt = false;

  constructor(source: Source<Value>) {
    this.#source = source;
  }

  load = async (ask = this.#source.ask): Promise<Result<Value, ApiFailure>> => {
    const number = ++this.#asked;
    const result = await ask();
    if (result.ok && number <= this.#changed) return this.load(ask);
    if (number < this.#shown) return result;
    const isNews = !this.freshness.isKnown;
    // What is refused will be so the next time, too.
    this.freshness.note(result.ok || isRefusal(result.failure));
    if (!result.ok) return result;
    this.#shown = number;
    this.#source.show(result.value, isNews);
    return result;
  };

  /** Something else than the app may have changed it. */
  catchUp = (): Promise<void> => this.freshness.renew(() => this.load());

  /** Sends a change that the backend may have made already. */
  async change<Answer, Made>(
    send: () => Promise<Result<Answer, ApiFailure>>,
    find: Find<Value, Made>,
    { takeOver, isRepeated = this.#isInDoubt }: ChangeOptions<Answer> = {},
  ): Promise<Result<Answer | Made, ApiFailure>> {
    if (isRepeated) {
      const asked = await this.#look(find, this.#source.known());
      if (!asked.ok) return asked;
      this.#isInDoubt = false;
      if (asked.value) return success(asked.value);
    }
    const before = this.#source.known();
    const number = ++this.#asked;
    const result = await send();
    const isOvertaken = number <= this.#changed || number < this.#shown;
    this.#changed = this.#asked;
    if (result.ok) {
      await (isOvertaken ? this.load() : takeOver?.(result.value));
      return result;
    }
    const isInDoubt = mayHaveBeenDone(result.failure);
    // Without a connection or a session there is nobody to ask.
    if (!isInDoubt && !isRefusal(result.failure)) return result;
    // What was refused has not been made since.
    const now = await this.#look(find, isInDoubt ? before : undefined);
    if (now.ok && now.value) return success(now.value);
    this.#isInDoubt = isInDoubt;
    // Whoever comes back sees what has become of it.
    if (isInDoubt) this.freshness.note(false);
    return result;
  }

  async #look<Made>(find: Find<Value, Made>, before?: Value): Promise<Result<Made | false | undefined, ApiFailure>> {
    const now = await this.load();
    return now.ok ? success(find(now.value, before ?? now.value)) : now;
  }
}
