import { createContext, useContext, useEffect, useId, useLayoutEffect, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { useFocusInside } from '#ui/focus/useFocusInside.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './ModalLayer.module.css';
import { type Modal, modals } from './modals.ts';
import { useDragToClose } from './useDragToClose.ts';

/** The modals of some pages. Only the top one can be used, and none while another page covers theirs. */
export function ModalLayer({ pageIds }: { pageIds: readonly (number | null)[] }) {
  const navigation = get(NavigationService);
  const isInSight = useHolder(navigation, () => pageIds.includes(navigation.currentPage?.id ?? null));
  const open = useHolder(modals, all => all.filter(({ pageId }) => pageIds.includes(pageId)));
  const top = isInSight && open.findLast(({ isClosing }) => !isClosing);
  return open.map(modal => <ModalView key={modal.id} modal={modal} isOnTop={modal === top} />);
}

/** The id of the modal that keeps what lies below it from being used. */
export const useTopModal = (pageIds: readonly (number | null)[]): number | undefined =>
  useHolder(modals, all => all.findLast(({ pageId, isClosing }) => !isClosing && pageIds.includes(pageId))?.id);

const ModalContext = createContext<{ id?: number; titleId?: string }>({});

/** Closes the modal in which it is used, with an answer for whoever opened it. */
export function useCloseModal(): (result?: unknown) => void {
  const { id = 0 } = useContext(ModalContext);
  return result => modals.answer(id, result);
}

/** Lets nobody dismiss the modal, if it is used in one, for as long as the view is there. */
export function useHoldModal(): void {
  const { id = 0 } = useContext(ModalContext);
  useLayoutEffect(() => {
    modals.setBusy(id, true);
    return () => modals.setBusy(id, false);
  }, [id]);
}

/** The id of the element that names the modal for screen readers. */
export const useModalTitleId = (): string | undefined => useContext(ModalContext).titleId;

function ModalView({ modal, isOnTop }: { modal: Modal; isOnTop: boolean }) {
  const { isCompactLayout, isPhoneBreakpoint } = useLayout();
  const {
    dismissible = true,
    holdsPage,
    barrierOpacity = 0.75,
    sheetMaxWidth = 'calc(700 * var(--w))',
    dialogWidth = 450,
    isFinal,
  } = modals.optionsOf(modal);
  const isSheet = isCompactLayout && !holdsPage;
  // The first field doesn't get the focus by itself, else a phone opens its keyboard.
  const dialog = useFocusInside<HTMLDialogElement>(isOnTop, panel => panel.querySelector('[autofocus]'));
  useDragToClose(dialog, isSheet && dismissible);
  useEffect(() => {
    if (!isOnTop) return;
    const closeByEscape = (event: KeyboardEvent) => {
      // One press closes one.
      if (event.key === 'Escape' && modals.dismiss()) event.stopImmediatePropagation();
    };
    document.addEventListener('keydown', closeByEscape);
    return () => document.removeEventListener('keydown', closeByEscape);
  }, [isOnTop]);
  const titleId = useId();
  const { spoken } = useTexts();
  const [isReady, setReady] = useState(false);

  const onMotionEnd = () => {
    if (modal.isClosing) modals.hasClosed(modal.id);
    setReady(true);
  };
  const sheetWidth = isPhoneBreakpoint ? 'none' : sheetMaxWidth;
  const className = [css.layer, isSheet ? css.sheet : css.dialog, modal.isClosing && css.closing].filter(Boolean);

  return (
    <div className={className.join(' ')} data-ready={isReady}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: Escape does the same for keyboards */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: Escape does the same for keyboards */}
      <div
        className={css.barrier}
        style={{ opacity: isSheet ? barrierOpacity : undefined }}
        // A press beside the dialog doesn't take the focus out of it.
        onMouseDown={event => event.preventDefault()}
        // On its way out it still takes the second tap of two, which would hit what lies below.
        onClick={isReady && isOnTop ? modals.dismiss : undefined}
      />
      <dialog
        ref={dialog}
        open
        inert={!isOnTop}
        className={css.panel}
        data-dismissible={dismissible}
        data-holds-page={holdsPage}
        data-final={isFinal}
        style={{ maxWidth: isSheet ? sheetWidth : dialogWidth }}
        aria-labelledby={titleId}
        tabIndex={-1}
        onAnimationEnd={event => event.target === event.currentTarget && onMotionEnd()}
      >
        <div className={css.content}>
          <ModalContext value={{ id: modal.id, titleId }}>{modals.contentOf(modal)}</ModalContext>
        </div>
        {isSheet && dismissible && (
          <PlainButton className={css.spokenClose} onTap={modals.dismiss}>
            {spoken('close')}
          </PlainButton>
        )}
      </dialog>
    </div>
  );
}
