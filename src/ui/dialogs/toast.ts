import { Cubit } from '#core/Cubit.ts';

const shownFor = 5000;

class MessageStrip extends Cubit<string | null> {
  #timer: ReturnType<typeof setTimeout> | undefined;

  /** The message on show, told again, only stays longer. */
  show(message: string): void {
    if (!message) return;
    this.emit(message);
    clearTimeout(this.#timer);
    this.#timer = setTimeout(this.hide, shownFor);
  }

  hide = (): void => this.emit(null);
}

/** The one strip of the app. A new message takes the place of the old one and has its own five seconds. */
export const messageStrip = new MessageStrip(null);

/** Tells the user something in passing, above all else on the screen. */
export const showToastMessage = (message: string): void => messageStrip.show(message);
