import { type ReactNode, useContext, useLayoutEffect, useRef } from 'react';
import type { Page } from '#frame/navigation/NavigationService.ts';
import { ModalLayer, useHasModal } from '#ui/dialogs/ModalLayer.tsx';
import css from './PageStack.module.css';
import { PageView } from './PageView.tsx';
import { RouteTable } from './RouteTable.ts';

interface PageStackProps {
  pages: readonly Page[];
  /** The pages whose sheets and dialogs a page of this stack shows; without it they are drawn further out. */
  modalOwners?: (page: Page) => readonly number[];
}

/** Pages on top of each other. A covered one stays as it is, hidden and out of reach. */
export function PageStack({ pages, modalOwners }: PageStackProps) {
  const routeOf = useContext(RouteTable);
  return pages.map((page, index) => {
    const above = pages.slice(index + 1);
    const isHidden = above.some(({ path }) => !routeOf(path).seeThrough);
    const view = <PageView page={page} route={routeOf(page.path)} />;
    return (
      <StackedPage key={page.id} path={page.path} isCovered={above.length > 0} isHidden={isHidden}>
        {modalOwners ? <WithModals owners={modalOwners(page)}>{view}</WithModals> : view}
      </StackedPage>
    );
  });
}

interface StackedPageProps {
  path: Page['path'];
  isCovered: boolean;
  isHidden: boolean;
  children: ReactNode;
}

function StackedPage({ path, isCovered, isHidden, children }: StackedPageProps) {
  const page = useRef<HTMLDivElement>(null);
  const lastUsed = useRef<Element | null>(null);
  // Whoever goes by keyboard finds himself where he left the page. A text field would open a phone's keyboard.
  useLayoutEffect(() => {
    const used = document.activeElement;
    if (isCovered) lastUsed.current = page.current?.contains(used) && !used?.matches('input, textarea') ? used : null;
    else if (lastUsed.current instanceof HTMLElement) lastUsed.current.focus({ preventScroll: true });
  }, [isCovered]);
  return (
    <div ref={page} className={css.page} data-path={path} data-hidden={isHidden} inert={isCovered}>
      {children}
    </div>
  );
}

function WithModals({ owners, children }: { owners: readonly number[]; children: ReactNode }) {
  const hasModal = useHasModal(owners);
  return (
    <>
      <div className={css.content} inert={hasModal}>
        {children}
      </div>
      <ModalLayer pageIds={owners} />
    </>
  );
}
