import { createContext, type PointerEvent, useContext, useEffect, useRef, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './ModalLayer.module.css';
import { type Modal, modals } from './modals.ts';

/** The modals of some pages. Only the top one can be used. */
export function ModalLayer({ pageIds }: { pageIds: readonly (number | null)[] }) {
  const open = useHolder(modals, all => all.filter(({ pageId }) => pageIds.includes(pageId)));
  const top = open.findLast(({ isClosing }) => !isClosing);
  return open.map(modal => <ModalView key={modal.id} modal={modal} isOnTop={modal === top} />);
}

/** Whether a modal keeps what lies below it from being used. */
export const useHasModal = (pageIds: readonly (number | null)[]): boolean =>
  useHolder(modals, all => all.some(({ pageId, isClosing }) => !isClosing && pageIds.includes(pageId)));

const ModalContext = createContext<number | undefined>(undefined);

/** Closes the modal in which it is used, with an answer for whoever opened it. */
export function useCloseModal(): (result?: unknown) => void {
  const id = useContext(ModalContext);
  return result => modals.dismiss(id, result);
}

function ModalView({ modal, isOnTop }: { modal: Modal; isOnTop: boolean }) {
  const { isCompactLayout } = useLayout();
  const {
    dismissible = true,
    alwaysDialog,
    barrierOpacity = 0.75,
    sheetMaxWidth = 700,
    dialogWidth = 450,
  } = modals.optionsOf(modal);
  const isSheet = isCompactLayout && !alwaysDialog;
  const dismiss = dismissible ? () => modals.dismiss(modal.id) : undefined;
  const drag = useDragToClose(isSheet ? dismiss : undefined);
  const dialog = useFocusInside(isOnTop);
  const [isReady, setReady] = useState(false);

  const onMotionEnd = () => {
    if (modal.isClosing) modals.hasClosed(modal.id);
    modals.hasOpened(modal.id);
    setReady(true);
  };
  const maxWidth = isSheet ? `calc(${sheetMaxWidth} * var(--w))` : `${dialogWidth}px`;
  const className = [css.layer, isSheet ? css.sheet : css.dialog, modal.isClosing && css.closing].filter(Boolean);

  return (
    <div className={className.join(' ')} inert={!isOnTop} data-ready={isReady}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: Escape does the same for keyboards */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: Escape does the same for keyboards */}
      <div
        className={css.barrier}
        style={{ opacity: isSheet ? barrierOpacity : undefined }}
        onClick={isReady ? dismiss : undefined}
      />
      <dialog
        ref={dialog}
        className={css.panel}
        style={{ maxWidth, translate: drag.offset ? `0 ${drag.offset}px` : undefined }}
        aria-modal
        tabIndex={-1}
        onAnimationEnd={event => event.target === event.currentTarget && onMotionEnd()}
        onKeyDown={event => {
          if (event.key !== 'Escape') return;
          event.stopPropagation();
          dismiss?.();
        }}
        {...drag.handlers}
      >
        <ModalContext value={modal.id}>{modals.contentOf(modal)}</ModalContext>
      </dialog>
    </div>
  );
}

/** Takes the focus when the modal opens and gives it back when it goes. */
function useFocusInside(isOnTop: boolean) {
  const dialog = useRef<HTMLDialogElement>(null);
  useEffect(() => {
    const before = document.activeElement;
    const panel = dialog.current;
    panel?.show();
    if (!panel?.contains(document.activeElement)) panel?.focus();
    return () => {
      if (before instanceof HTMLElement) before.focus({ preventScroll: true });
    };
  }, []);
  useEffect(() => {
    // Back on top after another modal has gone.
    if (isOnTop && !dialog.current?.contains(document.activeElement)) dialog.current?.focus();
  }, [isOnTop]);
  return dialog;
}

const dragToClose = 80;

/** A sheet follows a downward drag and closes beyond a point. Lists inside it scroll first. */
function useDragToClose(close: (() => void) | undefined) {
  const [offset, setOffset] = useState(0);
  const start = useRef<number | null>(null);
  if (!close) return { offset: 0, handlers: {} };
  const end = () => {
    if (offset > dragToClose) close();
    else setOffset(0);
    start.current = null;
  };
  return {
    offset,
    handlers: {
      onPointerDown: (event: PointerEvent) => {
        start.current = isScrolled(event.target) ? null : event.clientY;
      },
      onPointerMove: (event: PointerEvent) => {
        if (start.current !== null) setOffset(Math.max(0, event.clientY - start.current));
      },
      onPointerUp: end,
      onPointerCancel: end,
    },
  };
}

function isScrolled(target: EventTarget): boolean {
  for (let element = target as Element | null; element; element = element.parentElement) {
    if (element.scrollTop > 0 || element.matches('input, textarea, [data-draggable]')) return true;
  }
  return false;
}
