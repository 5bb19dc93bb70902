import { App } from '@capacitor/app';
import type { PluginListenerHandle } from '@capacitor/core';
import type { InAppBrowserPlugin } from '@capgo/capacitor-inappbrowser';
import { queue } from '#core/queue.ts';
import { isApplePhone } from './device.ts';
import type { WebFrame, WebFrameEvents, WebFrameHistory } from './webFrame.ts';

/** What outside pages are drawn on. */
export type Ground = 'white' | 'black';

/** The phone's own web view, laid over the place that the page leaves free for it. */
export class PhoneWebFrame implements WebFrame {
  readonly #place: HTMLElement;
  readonly #events: WebFrameEvents;
  readonly #ground: Ground;
  /** The window of the content, and above it those that the content has opened itself. */
  readonly #windows = new Map<string, WebFrameHistory>();
  readonly #resizing = new ResizeObserver(() => this.#each((view, id) => view.updateDimensions({ id, ...this.#box })));
  #listeners: PluginListenerHandle[] = [];
  #address: string | null = null;
  #isAside = false;
  /** Called when a window has its page, can't have it, or is gone. */
  #hasCome = (_id?: string): void => undefined;
  readonly #inTurn = queue();

  constructor(place: HTMLElement, events: WebFrameEvents, ground: Ground) {
    this.#place = place;
    this.#events = events;
    this.#ground = ground;
    this.#try(view => this.#listenTo(view));
  }

  load(url: string): void {
    // An iPhone tells it before the window has an id, and of a page that never comes no phone tells it.
    this.#address = url;
    this.#events.onAddress(url);
    this.#run(view => {
      const id = this.#content;
      return id === undefined ? this.#open(view, url) : view.setUrl({ id, url });
    }).catch(this.#events.onFailed);
  }

  go(steps: -1 | 1): void {
    const [id, { canGoBack }] = this.#top;
    if (steps < 0 && !canGoBack && this.#isWindowOpen) this.closeWindow();
    else this.#try(view => view.executeScript({ id, code: `history.go(${steps})` }));
  }

  /** Unless it is gone: it may close itself, and a finger may tap twice. */
  closeWindow(id = this.#top[0]): void {
    this.#try(async view => id !== this.#content && this.#windows.has(id) && view.close({ id }));
  }

  setAside(isAside: boolean): void {
    this.#isAside = isAside;
    this.#each((view, id) => (isAside ? view.hide({ id }) : view.show({ id })));
  }

  close(): void {
    this.#resizing.disconnect();
    this.#try(async view => {
      // The first one hears of new windows: the content may open some until it is gone.
      const [opening, ...others] = this.#listeners;
      await Promise.all(others.map(listener => listener.remove()));
      while (this.#windows.size) {
        // The content goes last: older Androids delete only what that one has stored.
        const ids = [...this.#windows.keys()].reverse();
        await Promise.allSettled(ids.map(id => view.close({ id })));
        for (const id of ids) this.#windows.delete(id);
      }
      await opening?.remove();
    });
  }

  /** Starts without anything that earlier pages have left behind. On Android, those that are open share what they store. */
  async #open(view: InAppBrowserPlugin, url: string): Promise<void> {
    const { BackgroundColor, ToolBarType } = await plugin();
    await hasComeIn(this.#place);
    const { id } = await view.openWebView({
      url,
      persistWebViewData: false,
      clearCookiesOnOpen: true,
      // Outside videos play only where they know who shows them.
      headers: { Referer: `https://${(await App.getInfo()).id}` },
      toolbarType: ToolBarType.BLANK,
      backgroundColor: this.#ground === 'white' ? BackgroundColor.WHITE : BackgroundColor.BLACK,
      // Its place begins below the status bar.
      enabledSafeTopMargin: false,
      // Otherwise Android's back takes the content away, and the page around it stays empty.
      disableGoBackOnNativeApplication: true,
      ...this.#box,
    });
    this.#windows.set(id, unvisited);
    this.#resizing.observe(this.#place);
  }

  async #listenTo(view: InAppBrowserPlugin): Promise<void> {
    const { onFinished, onFailed, onClosed, onAddress, onMessage } = this.#events;
    this.#listeners = await Promise.all([
      view.addListener('popupWindowOpened', ({ id, parentId = '' }) => {
        if (!this.#windows.has(parentId)) return;
        this.#windows.set(id, unvisited);
        this.#tellHistory();
        // It comes above all else, also above what the app is asking.
        if (this.#isAside) this.setAside(true);
      }),
      view.addListener('closeEvent', ({ id = '' }) => {
        this.#hasCome(id);
        if (id === this.#content) onClosed();
        if (this.#windows.delete(id)) this.#tellHistory();
      }),
      view.addListener('urlChangeEvent', (event: PageEvent & { url: string }) => {
        if (!this.#remember(event)) return;
        this.#address = event.url;
        onAddress(event.url, isApplePhone() && !event.isWithinPage ? () => this.#arrivalIn(event.id) : undefined);
      }),
      view.addListener('browserPageLoaded', event => {
        this.#hasCome(event.id);
        if (this.#remember(event)) onFinished(this.#address);
      }),
      view.addListener('pageLoadError', ({ id = '' }) => {
        this.#hasCome(id);
        if (id === this.#content) onFailed();
        // What has opened it is still there.
        else this.closeWindow(id);
      }),
      view.addListener('messageFromWebview', ({ id = '', rawMessage, detail }) => {
        const message = rawMessage ?? detail?.message;
        if (this.#windows.has(id) && typeof message === 'string') onMessage(message);
      }),
    ]);
  }

  #arrivalIn(window?: string): Promise<void> {
    return new Promise(resolve => {
      this.#hasCome = id => id === window && resolve();
    });
  }

  /** Whether it comes from this content. */
  #remember({ id = '', canGoBack = false, canGoForward = false }: PageEvent): boolean {
    if (!this.#windows.has(id)) return false;
    this.#windows.set(id, { canGoBack, canGoForward });
    this.#tellHistory();
    return true;
  }

  /** The page that has opened a window lies one step back from it. */
  #tellHistory(): void {
    const [, { canGoBack, canGoForward }] = this.#top;
    const isWindowOpen = this.#isWindowOpen;
    this.#events.onHistory({ canGoBack: canGoBack || isWindowOpen, canGoForward, isWindowOpen });
  }

  get #content(): string | undefined {
    return [...this.#windows.keys()][0];
  }

  get #isWindowOpen(): boolean {
    return this.#windows.size > 1;
  }

  get #top(): [id: string, history: WebFrameHistory] {
    return [...this.#windows].at(-1) ?? ['', unvisited];
  }

  /** In whole numbers: Android passes over all others. */
  get #box() {
    const { left, top, right, bottom } = this.#place.getBoundingClientRect();
    const [x, y] = [Math.round(left), Math.round(top)];
    return { x, y, width: Math.round(right) - x, height: Math.round(bottom) - y };
  }

  #each(task: (view: InAppBrowserPlugin, id: string) => Promise<unknown>): void {
    this.#try(view => Promise.all([...this.#windows.keys()].map(id => task(view, id))));
  }

  /** What fails has no view left that it could be about. */
  #try(task: Task): void {
    this.#run(task).catch(() => undefined);
  }

  /** The phone does one thing after the other. */
  #run(task: Task): Promise<unknown> {
    return this.#inTurn(async () => task((await plugin()).InAppBrowser));
  }
}

type Task = (view: InAppBrowserPlugin) => Promise<unknown>;

/**
 * With each page, the plugin as patched here tells where in its history a window is. An iPhone tells an address before it
 * asks for the page there, unless the address has changed `isWithinPage`.
 */
type PageEvent = { id?: string; isWithinPage?: boolean } & Partial<WebFrameHistory>;

const unvisited: WebFrameHistory = { canGoBack: false, canGoForward: false };

const plugin = () => import('@capgo/capacitor-inappbrowser');

/** While its page is coming in, the place is on its way, too. */
const hasComeIn = (place: HTMLElement) =>
  Promise.allSettled(
    document
      .getAnimations()
      .filter(({ effect }) => effect instanceof KeyframeEffect && effect.target?.contains(place))
      .map(({ finished }) => finished),
  );
