import type { WebFrameHistory } from './webFrame.ts';

/** A browser doesn't tell where in its history a frame is, so its pages are counted. */
export class VisitCounter {
  #position = -1;
  #last = -1;
  #steps = 0;

  willGo(steps: -1 | 1): void {
    this.#steps = steps;
  }

  /** A page has come: one from the history, or a new one, after which there is nothing to go forward to. */
  hasCome(): WebFrameHistory {
    this.#position = Math.max(this.#position + (this.#steps || 1), 0);
    if (!this.#steps) this.#last = this.#position;
    this.#steps = 0;
    return { canGoBack: this.#position > 0, canGoForward: this.#position < this.#last };
  }
}
