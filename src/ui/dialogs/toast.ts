import { Cubit } from '#core/Cubit.ts';

const shownFor = 5000;

class MessageStrip extends Cubit<string | null> {
  #shownAt = 0;
  #isTappedSince = false;
  #timer: ReturnType<typeof setTimeout> | undefined;

  /** The message on show, told again, only stays longer. */
  show(message: string): void {
    if (!message) return;
    this.emit(message);
    this.#shownAt = performance.now();
    this.#isTappedSince = false;
    clearTimeout(this.#timer);
    this.#timer = setTimeout(this.hide, shownFor);
  }

  hide = (): void => this.emit(null);

  /** What the page itself says needn't be said above it too. */
  takeBack(message: string): void {
    if (message === this.state) this.hide();
  }

  /** The user has done something since it came. */
  noteTap = (): void => {
    this.#isTappedSince = true;
  };

  /** A message leaves with its page, unless it has only just come: then it tells why the page changes. */
  changePage(): void {
    if (this.#isTappedSince || performance.now() - this.#shownAt > 1000) this.hide();
  }
}

/** The one strip of the app. A new message takes the place of the old one and has its own five seconds. */
export const messageStrip = new MessageStrip(null);

/** Tells the user something in passing, above all else on the screen. */
export const showToastMessage = (message: string): void => messageStrip.show(message);
