import { canReach } from './connection.ts';
import { VisitCounter } from './VisitCounter.ts';
import type { WebFrame, WebFrameEvents } from './webFrame.ts';

/**
 * A frame that keeps its content away from the app. Its address can't be read, so a page that wants the app to know
 * posts `{ address }`.
 */
export class BrowserWebFrame implements WebFrame {
  readonly #place: HTMLElement;
  readonly #events: WebFrameEvents;
  #frame: HTMLIFrameElement | null = null;
  #visits = new VisitCounter();
  #address: string | null = null;

  constructor(place: HTMLElement, events: WebFrameEvents) {
    this.#place = place;
    this.#events = events;
    window.addEventListener('message', this.#receive);
  }

  /** A new frame each time: what was loaded before is no part of its history. */
  load(url: string): void {
    const frame = document.createElement('iframe');
    frame.setAttribute('sandbox', permissionsOf(url));
    frame.allow = 'autoplay; fullscreen; encrypted-media; picture-in-picture';
    frame.src = url;
    frame.title = new URL(url).host;
    // Where there is no page, browsers show one of their own or nothing at all.
    const isReachable = canReach(url).then(hasContent => {
      if (!hasContent && frame === this.#frame) this.#events.onFailed();
      return hasContent;
    });
    frame.addEventListener('load', async () => {
      if ((await isReachable) && frame === this.#frame) this.#hasLoaded();
    });
    this.#frame = frame;
    this.#visits = new VisitCounter();
    this.#address = null;
    this.#place.replaceChildren(frame);
  }

  /** Browsers keep one history for a page and its frames. */
  go(steps: -1 | 1): void {
    this.#visits.willGo(steps);
    window.history.go(steps);
  }

  closeWindow(): void {}

  /** Styles see to it. */
  setAside(): void {}

  close(): void {
    window.removeEventListener('message', this.#receive);
    this.#place.replaceChildren();
    this.#frame = null;
  }

  #hasLoaded(): void {
    const { onFinished, onHistory } = this.#events;
    onHistory(this.#visits.hasCome());
    onFinished(this.#address);
  }

  readonly #receive = ({ source, data }: MessageEvent): void => {
    if (!this.#frame || source !== this.#frame.contentWindow) return;
    if (typeof data === 'string') {
      this.#events.onMessage(data);
    } else if (typeof data?.address === 'string') {
      this.#address = data.address;
      this.#events.onAddress(data.address);
    }
  };
}

/**
 * Only content from elsewhere keeps its own storage, and opens windows without these limits, under which no PDF file is
 * shown: with the app's origin it could reach the app.
 */
function permissionsOf(url: string): string {
  const isFromElsewhere = new URL(url).origin !== window.location.origin;
  const more = isFromElsewhere ? 'allow-same-origin allow-popups-to-escape-sandbox' : '';
  return `allow-scripts allow-forms allow-popups ${more}`;
}
