/** Tells the latest of several questions from the earlier ones, whose answers come too late to count. */
export class Latest {
  #count = 0;

  /** Begins another question, and answers whether it is still the latest one. */
  begin(): () => boolean {
    const own = ++this.#count;
    return () => own === this.#count;
  }
}
