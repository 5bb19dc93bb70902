import { Cubit } from '#core/Cubit.ts';

/** Whole seconds down to 0. They follow the clock, so that they are right after the device has slept. */
export class Countdown extends Cubit<number> {
  #end = 0;
  #next: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    super(0);
  }

  start(seconds: number): void {
    this.#end = Date.now() + seconds * 1000;
    this.#tick();
  }

  override close(): void {
    clearTimeout(this.#next);
    super.close();
  }

  #tick(): void {
    clearTimeout(this.#next);
    const secondsLeft = Math.max(0, Math.ceil((this.#end - Date.now()) / 1000));
    this.emit(secondsLeft);
    if (secondsLeft) this.#next = setTimeout(() => this.#tick(), 1000);
  }
}

/** As "01:02:05". */
export const clockText = (seconds: number): string =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');
