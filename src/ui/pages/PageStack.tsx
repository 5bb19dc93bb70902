import { type ReactNode, useContext } from 'react';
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
      <div key={page.id} className={css.page} data-path={page.path} data-hidden={isHidden} inert={above.length > 0}>
        {modalOwners ? <WithModals owners={modalOwners(page)}>{view}</WithModals> : view}
      </div>
    );
  });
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
