import { Cubit } from '#core/Cubit.ts';

interface Strip {
  readonly id: number;
  readonly message: string;
}

const shownFor = 5000;

class MessageStrip extends Cubit<Strip | null> {
  #lastId = 0;

  show(message: string): void {
    if (!message) return;
    const id = ++this.#lastId;
    this.emit({ id, message });
    setTimeout(() => this.hide(id), shownFor);
  }

  hide(id: number): void {
    if (this.state?.id === id) this.emit(null);
  }
}

/** The one strip of the app. A new message takes the place of the old one and has its own five seconds. */
export const messageStrip = new MessageStrip(null);

/** Tells the user something in passing, above all else on the screen. */
export const showToastMessage = (message: string): void => messageStrip.show(message);
