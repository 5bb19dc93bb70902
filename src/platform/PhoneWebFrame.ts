import { App } from '@capacitor/app';
import type { InAppBrowserPlugin } from '@capgo/capacitor-inappbrowser';
import { VisitCounter } from './VisitCounter.ts';
import type { WebFrame, WebFrameEvents } from './webFrame.ts';

/** The phone's own web view, laid over the place that the page leaves free for it. */
export class PhoneWebFrame implements WebFrame {
  readonly #place: HTMLElement;
  readonly #events: WebFrameEvents;
  readonly #visits = new VisitCounter();
  readonly #resizing = new ResizeObserver(() => this.#try(view => view.updateDimensions(this.#box)));
  #address: string | null = null;
  #isOpen = false;
  #lastTask: Promise<unknown> = Promise.resolve();

  constructor(place: HTMLElement, events: WebFrameEvents) {
    this.#place = place;
    this.#events = events;
    this.#try(view => this.#listenTo(view));
  }

  load(url: string): void {
    this.#run(view => (this.#isOpen ? view.setUrl({ url }) : this.#open(view, url))).catch(this.#events.onFailed);
  }

  go(steps: -1 | 1): void {
    this.#visits.willGo(steps);
    this.#try(view => view.executeScript({ code: `history.go(${steps})` }));
  }

  setAside(isAside: boolean): void {
    this.#try(view => (isAside ? view.hide() : view.show()));
  }

  close(): void {
    this.#resizing.disconnect();
    this.#try(view => view.removeAllListeners());
    // Older Androids keep one storage for all web views, and clear that of a page only while it is open.
    this.#try(view => view.clearAllBrowsingData());
    this.#try(view => view.close());
  }

  /** Starts without anything that an earlier page has left behind. */
  async #open(view: InAppBrowserPlugin, url: string): Promise<void> {
    const { BackgroundColor, ToolBarType } = await plugin();
    await view.openWebView({
      url,
      persistWebViewData: false,
      clearCookiesOnOpen: true,
      // Outside videos play only where they know who shows them.
      headers: { Referer: `https://${(await App.getInfo()).id}` },
      toolbarType: ToolBarType.BLANK,
      backgroundColor: BackgroundColor.WHITE,
      // Its place begins below the status bar.
      enabledSafeTopMargin: false,
      // Otherwise Android's back takes the content away, and the page around it stays empty.
      disableGoBackOnNativeApplication: true,
      ...this.#box,
    });
    this.#isOpen = true;
    this.#resizing.observe(this.#place);
  }

  async #listenTo(view: InAppBrowserPlugin): Promise<void> {
    const { onFinished, onFailed, onAddress, onHistory, onMessage } = this.#events;
    await view.addListener('urlChangeEvent', ({ url }) => {
      this.#address = url;
      onHistory(this.#visits.hasCome());
      onAddress(url);
    });
    await view.addListener('browserPageLoaded', () => onFinished(this.#address));
    await view.addListener('pageLoadError', onFailed);
    await view.addListener('messageFromWebview', ({ rawMessage, detail }) => {
      const message = rawMessage ?? detail?.message;
      if (typeof message === 'string') onMessage(message);
    });
  }

  /** In whole numbers: Android passes over all others. */
  get #box() {
    const { left, top, right, bottom } = this.#place.getBoundingClientRect();
    const [x, y] = [Math.round(left), Math.round(top)];
    return { x, y, width: Math.round(right) - x, height: Math.round(bottom) - y };
  }

  /** What fails has no view left that it could be about. */
  #try(task: Task): void {
    this.#run(task).catch(() => undefined);
  }

  /** The phone does one thing after the other. */
  #run(task: Task): Promise<unknown> {
    const start = async () => task((await plugin()).InAppBrowser);
    this.#lastTask = this.#lastTask.then(start, start);
    return this.#lastTask;
  }
}

type Task = (view: InAppBrowserPlugin) => Promise<unknown>;

const plugin = () => import('@capgo/capacitor-inappbrowser');
