import { memo, type ReactNode, useContext, useLayoutEffect, useMemo, useState } from 'react';
import { ViewLife } from '#core/useHolder.ts';
import { brandAppTitleText } from '#frame/brandTexts.ts';
import { get } from '#frame/locator.ts';
import { NavigationService, type Page } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ModalLayer, useTopModal } from '#ui/dialogs/ModalLayer.tsx';
import { useFocusInside } from '#ui/focus/useFocusInside.ts';
import css from './PageStack.module.css';
import { PageView } from './PageView.tsx';
import { RouteTable } from './RouteTable.ts';
import { type DrawnPage, useDrawnPages } from './useDrawnPages.ts';
import { useIsInSight } from './useIsInSight.ts';
import { useTapShield } from './useTapShield.ts';

interface PageStackProps {
  pages: readonly Page[];
  /** The pages whose sheets and dialogs a page of this stack shows; without it they are drawn further out. */
  modalOwners?: (page: Page) => readonly number[];
}

/**
 * Pages on top of each other. A new one comes in over the one below, and leaves the same way.
 * A covered one stays as it is, hidden and out of reach.
 */
export function PageStack({ pages, modalOwners = () => [] }: PageStackProps) {
  const routeOf = useContext(RouteTable);
  const isSeeThrough = ({ path }: Page) => routeOf(path).seeThrough === true;
  const { drawn, isHidden, show, endMotion } = useDrawnPages(pages, isSeeThrough);
  const shown = drawn.findLast(({ phase }) => phase === 'entering' || phase === 'standing');
  useTapShield(shown?.page.id);
  return (
    <div className={css.stack}>
      {drawn.map(one => (
        <StackedPage
          key={one.page.id}
          {...one}
          isOnTop={one.page === pages.at(-1)}
          isHidden={isHidden(one)}
          isSeeThrough={isSeeThrough(one.page)}
          onMotionEnded={() => endMotion(one.page)}
        >
          <OpenPage {...one} modalOwners={modalOwners(one.page)} onShown={() => show(one.page)} />
        </StackedPage>
      ))}
    </div>
  );
}

interface StackedPageProps extends DrawnPage {
  isOnTop: boolean;
  isHidden: boolean;
  isSeeThrough: boolean;
  /** Its motion has ended. */
  onMotionEnded: () => void;
  children: ReactNode;
}

function StackedPage({ page, phase, isOnTop, isHidden, isSeeThrough, onMotionEnded, children }: StackedPageProps) {
  const life = useMemo(() => {
    const navigation = get(NavigationService);
    return {
      isOver: () => !navigation.isOpen(page),
      isInSight: () => navigation.currentPage === page,
      end: (result?: unknown, wait?: Promise<unknown>) =>
        wait ? navigation.closePageAfter(wait, page, result) : navigation.closePage(page, result),
      keep: (hasEntries: () => boolean) => navigation.keepPage(page, hasEntries),
    };
  }, [page]);
  return (
    <div
      className={css.page}
      data-path={page.path}
      data-phase={phase}
      data-hidden={isHidden}
      data-see-through={isSeeThrough}
      {...outOfReach(!isOnTop)}
      onAnimationEnd={({ target, currentTarget }) => target === currentTarget && onMotionEnded()}
    >
      <ViewLife value={life}>
        <PageContent isClosed={phase === 'leaving'}>{children}</PageContent>
      </ViewLife>
    </div>
  );
}

/** `inert` does for every browser; only the locators of the browser tests need `aria-hidden` as well. */
const outOfReach = (isCovered: boolean) => ({ inert: isCovered, 'aria-hidden': isCovered });

/** A closed page stays as it was while it leaves. */
const PageContent = memo(
  ({ children }: { isClosed: boolean; children: ReactNode }) => children,
  (_, { isClosed }) => isClosed,
);

interface OpenPageProps extends DrawnPage {
  modalOwners: readonly number[];
  onShown: () => void;
}

function OpenPage({ page, phase, modalOwners, onShown }: OpenPageProps) {
  const isCurrent = useIsInSight() && phase !== 'loading';
  const topModal = useTopModal([page.id, ...modalOwners]);
  const hasModal = topModal !== undefined;
  useTapShield(topModal);
  const content = useFocusInside<HTMLDivElement>(isCurrent && !hasModal, headingOf);
  const [showing, setShowing] = useState(0);
  const { locale } = useTexts();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another language or another try has another heading
  useLayoutEffect(() => {
    const names = [content.current && headingOf(content.current)?.textContent, brandAppTitleText()];
    if (isCurrent) document.title = names.filter(Boolean).join(' – ');
  }, [isCurrent, locale, showing]);
  return (
    <>
      <div ref={content} className={css.content} tabIndex={-1} {...outOfReach(hasModal)}>
        <PageView
          page={page}
          onShown={() => {
            setShowing(count => count + 1);
            onShown();
          }}
        />
      </div>
      <ModalLayer pageIds={modalOwners} />
    </>
  );
}

const headingOf = (page: HTMLElement) => page.querySelector('h1');
