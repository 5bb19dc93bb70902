import type { ReactElement } from 'react';
import { Cubit } from '#core/Cubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { messageStrip } from './toast.ts';

export interface ModalOptions {
  /** The widest that a sheet may get on a portrait tablet, as a CSS length. On phones it is as wide as the screen. */
  sheetMaxWidth?: string;
  /** The width of a dialog, in pixels. */
  dialogWidth?: number;
  /** Whether a tap beside it, a downward drag, Escape or the back gesture closes it. */
  dismissible?: boolean;
  /** How much the barrier covers, from 0 to 1; a dialog's always covers 0.75. */
  barrierOpacity?: number;
  /** A dialog for the view of a whole page, which brings its own title, edges and scrolling. */
  holdsPage?: boolean;
  /** It asks for what can't be undone. */
  isFinal?: boolean;
}

export interface Modal {
  readonly id: number;
  /** The page that opened it covers it and closes it. */
  readonly pageId: number | null;
  /** Still on its way out, while those below it already react. */
  readonly isClosing: boolean;
}

/** Answers what the modal is closed with, or nothing when the user dismisses it. */
export interface OpenModal<Result> extends Promise<Result | undefined> {
  /** Closes this one, whatever lies above it. */
  close: (result?: Result) => void;
}

interface Opened extends ModalOptions {
  content: ReactElement;
  answer: OpenModal<unknown>;
  resolve: (result: unknown) => void;
  /** While a request runs in it, the user can't dismiss it. */
  isBusy: boolean;
}

/** The sheets and dialogs of all pages, bottom to top. */
class Modals extends Cubit<readonly Modal[]> {
  #nextId = 1;
  readonly #opened = new Map<number, Opened>();

  open<Result>(content: ReactElement, options: ModalOptions): OpenModal<Result> {
    const top = this.#opened.get(this.#top?.id ?? 0);
    // The same asked again, by a second tap or a second failure, gets the same answer.
    if (top && isSame(top.content, content)) return top.answer as OpenModal<Result>;
    // Else the message would cover the title of that page.
    if (options.holdsPage) messageStrip.changePage();
    const id = this.#nextId++;
    let resolve: Opened['resolve'] = () => undefined;
    const closed = new Promise<unknown>(settle => {
      resolve = settle;
    });
    const answer = Object.assign(closed, { close: (result?: unknown) => this.answer(id, result) });
    this.#opened.set(id, { ...options, content, answer, resolve, isBusy: false });
    this.emit([...this.state, { id, pageId: currentPageId(), isClosing: false }]);
    return answer as OpenModal<Result>;
  }

  /** Closes one modal and answers its caller. */
  answer(id: number, result?: unknown): void {
    const opened = this.#opened.get(id);
    if (!opened) return;
    opened.resolve(result);
    this.emit(this.state.map(modal => (modal.id === id ? { ...modal, isClosing: true } : modal)));
  }

  /** The user turns away from what lies on top. Closes it if it may be closed, and tells whether it does. */
  dismiss = (): boolean => {
    const top = this.#top;
    const { dismissible = true, isBusy } = this.#opened.get(top?.id ?? 0) ?? {};
    if (!top || !dismissible || isBusy) return false;
    this.answer(top.id);
    return true;
  };

  setBusy(id: number, isBusy: boolean): void {
    const opened = this.#opened.get(id);
    if (opened) opened.isBusy = isBusy;
  }

  hasClosed(id: number): void {
    this.#remove(modal => modal.id === id);
  }

  closeOfRemovedPages(pageIds: ReadonlySet<number>): void {
    this.#remove(({ pageId }) => pageId !== null && !pageIds.has(pageId));
  }

  contentOf = (modal: Modal): ReactElement | undefined => this.#opened.get(modal.id)?.content;
  optionsOf = (modal: Modal): ModalOptions => this.#opened.get(modal.id) ?? {};

  /** Of the page that the user sees. */
  get #top(): Modal | undefined {
    return this.state.findLast(({ isClosing, pageId }) => !isClosing && pageId === currentPageId());
  }

  #remove(isGone: (modal: Modal) => boolean): void {
    for (const { id } of this.state.filter(isGone)) {
      this.#opened.get(id)?.resolve(undefined);
      this.#opened.delete(id);
    }
    this.emit(this.state.filter(modal => !isGone(modal)));
  }
}

export const modals = new Modals([]);

/**
 * Shows a view as a sheet on small screens and as a centred dialog on others, above whatever is open.
 * The view closes it by `useCloseModal`, its caller by the `close` of the answer.
 */
export function showAdaptiveModal<Result = undefined>(
  content: ReactElement,
  options: ModalOptions = {},
): OpenModal<Result> {
  return modals.open<Result>(content, options);
}

const currentPageId = (): number | null => get(NavigationService).currentPage?.id ?? null;

/** Handlers are made anew for each request, so only the plain values count. */
function isSame(one: ReactElement, other: ReactElement): boolean {
  const plain = (element: ReactElement) =>
    Object.entries(element.props as object).filter(
      ([, value]) => typeof value !== 'function' && typeof value !== 'object',
    );
  return one.type === other.type && JSON.stringify(plain(one)) === JSON.stringify(plain(other));
}
