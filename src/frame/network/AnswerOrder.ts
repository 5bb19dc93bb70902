import type { ApiResult } from './guardedApiCall.ts';

/** Keeps late answers out: one that comes after that to a later request tells of the past. */
export class AnswerOrder {
  #asked = 0;
  #answered = 0;

  /** Waits for a request, and has its answer taken over unless it is late. */
  async takeOver<Value>(request: Promise<ApiResult<Value>>, take: (value: Value) => void): Promise<ApiResult<Value>> {
    const turn = ++this.#asked;
    const result = await request;
    if (result.ok && turn > this.#answered) {
      this.#answered = turn;
      take(result.value);
    }
    return result;
  }

  /** From now on, what has been asked so far counts as late. */
  startAnew(): void {
    this.#answered = this.#asked;
  }
}
