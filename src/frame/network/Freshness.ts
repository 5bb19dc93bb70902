const goodFor = 5 * 60 * 1000;

/** How fresh something is that the app keeps of the backend, where it may change without the app. */
export class Freshness {
  /** Null while it is unknown: since the start, or since a question has brought no answer. */
  #toldAt: number | null = null;
  #question: Promise<unknown> | null = null;

  get isKnown(): boolean {
    return this.#toldAt !== null;
  }

  note(isTold: boolean): void {
    this.#toldAt = isTold ? Date.now() : null;
  }

  /** Asks again if the last answer has failed or is some minutes old, once at a time. */
  async renew(ask: () => Promise<unknown>): Promise<void> {
    if (this.#toldAt !== null && Date.now() - this.#toldAt < goodFor) return;
    this.#question ??= ask().finally(() => {
      this.#question = null;
    });
    await this.#question;
  }
}
