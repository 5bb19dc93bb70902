import { Cubit } from '#core/Cubit.ts';

/** Whole seconds down to 0, also while the device sleeps. */
export class Countdown extends Cubit<number> {
  #milliseconds = 0;
  #lastTick = readClocks();
  #next: ReturnType<typeof setTimeout> | undefined;

  constructor() {
    super(0);
  }

  start(seconds: number): void {
    if (this.isClosed) return;
    this.#milliseconds = seconds * 1000;
    this.#lastTick = readClocks();
    this.#tick();
  }

  override close(): void {
    clearTimeout(this.#next);
    super.close();
  }

  #tick(): void {
    clearTimeout(this.#next);
    const now = readClocks();
    this.#milliseconds -= Math.max(now.ofDay - this.#lastTick.ofDay, now.running - this.#lastTick.running);
    this.#lastTick = now;
    const secondsLeft = Math.max(0, Math.ceil(this.#milliseconds / 1000));
    this.emit(secondsLeft);
    if (secondsLeft) this.#next = setTimeout(() => this.#tick(), 1000);
  }
}

/** The clock of the day may be set back, and the running one stands still while the device sleeps. */
const readClocks = () => ({ ofDay: Date.now(), running: performance.now() });

/** As "01:02:05". */
export const clockText = (seconds: number): string =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(part => String(Math.floor(part)).padStart(2, '0')).join(':');
