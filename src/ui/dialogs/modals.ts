import type { ReactElement } from 'react';
import { Cubit } from '#core/Cubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

export interface ModalOptions {
  /** The widest that a sheet may get on a portrait tablet, as a CSS length. On phones it is as wide as the screen. */
  sheetMaxWidth?: string;
  /** The width of a dialog, in pixels. */
  dialogWidth?: number;
  /** Whether a tap beside it, a downward drag or Escape closes it. */
  dismissible?: boolean;
  /** How much the barrier covers, from 0 to 1; a dialog's always covers 0.75. */
  barrierOpacity?: number;
  /** A centred dialog on small screens too. */
  alwaysDialog?: boolean;
}

export interface Modal {
  readonly id: number;
  /** The page that opened it covers it and closes it. */
  readonly pageId: number | null;
  /** Still on its way out, while those below it already react. */
  readonly isClosing: boolean;
}

interface Opened extends ModalOptions {
  content: ReactElement;
  resolve: (result: unknown) => void;
  isOpening: boolean;
  /** What had the focus. */
  opener: Element | null;
}

/** The sheets and dialogs of all pages, bottom to top. */
class Modals extends Cubit<readonly Modal[]> {
  #nextId = 1;
  readonly #opened = new Map<number, Opened>();

  open<Result>(content: ReactElement, options: ModalOptions): Promise<Result | undefined> {
    const top = this.#top;
    // Nobody can ask for the same again so soon but by tapping twice.
    if (top && this.#opened.get(top.id)?.isOpening && isSame(this.contentOf(top), content)) {
      return Promise.resolve(undefined);
    }
    return new Promise(resolve => {
      const id = this.#nextId++;
      const pageId = get(NavigationService).currentPage?.id ?? null;
      const answer = (result: unknown) => resolve(result as Result | undefined);
      const opener = document.activeElement;
      this.#opened.set(id, { ...options, content, resolve: answer, isOpening: true, opener });
      this.emit([...this.state, { id, pageId, isClosing: false }]);
    });
  }

  /** Closes one modal, or the top one, and answers its caller. */
  dismiss(id = this.#top?.id, result?: unknown): void {
    const opened = this.#opened.get(id ?? 0);
    if (!opened) return;
    opened.resolve(result);
    this.emit(this.state.map(modal => (modal.id === id ? { ...modal, isClosing: true } : modal)));
  }

  hasOpened(id: number): void {
    const opened = this.#opened.get(id);
    if (opened) opened.isOpening = false;
  }

  hasClosed(id: number): void {
    this.#remove(modal => modal.id === id);
  }

  closeOfRemovedPages(pageIds: ReadonlySet<number>): void {
    this.#remove(({ pageId }) => pageId !== null && !pageIds.has(pageId));
  }

  contentOf = (modal: Modal): ReactElement | undefined => this.#opened.get(modal.id)?.content;
  optionsOf = (modal: Modal): ModalOptions => this.#opened.get(modal.id) ?? {};
  openerOf = (modal: Modal): Element | null => this.#opened.get(modal.id)?.opener ?? null;

  get #top(): Modal | undefined {
    return this.state.findLast(({ isClosing }) => !isClosing);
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
 * Answers what it is closed with, or nothing when it was dismissed.
 */
export function showAdaptiveModal<Result = undefined>(
  content: ReactElement,
  options: ModalOptions = {},
): Promise<Result | undefined> {
  return modals.open<Result>(content, options);
}

/** Closes the top modal. Views inside a modal close their own by `useCloseModal`. */
export function closeAdaptiveModal(): void {
  modals.dismiss();
}

/** Handlers are made anew for each request, so only the plain values count. */
function isSame(one: ReactElement | undefined, other: ReactElement): boolean {
  const plain = (element: ReactElement) =>
    Object.entries(element.props as object).filter(
      ([, value]) => typeof value !== 'function' && typeof value !== 'object',
    );
  return one?.type === other.type && JSON.stringify(plain(one)) === JSON.stringify(plain(other));
}
