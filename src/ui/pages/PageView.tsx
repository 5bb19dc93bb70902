import { useContext, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { get } from '#frame/locator.ts';
import { NavigationService, type Page } from '#frame/navigation/NavigationService.ts';
import type { AnyPage } from '#frame/navigation/routes.ts';
import { loadedPage, loadPage } from './loadedPages.ts';
import { PageBoundary } from './PageBoundary.tsx';
import { PageFailure } from './PageFailure.tsx';
import { PageLoader } from './PageLoader.tsx';
import { RouteTable } from './RouteTable.ts';

interface PageViewProps {
  page: Page;
  /** Called once there is something to look at, and again after another try. */
  onShown: () => void;
}

/** One page: a loader until its code is there, another try when that fails. */
export function PageView({ page, onShown }: PageViewProps) {
  const routeOf = useContext(RouteTable);
  const route = routeOf(page.path);
  const [loaded, setLoaded] = useState<AnyPage | 'failed' | null>(() => loadedPage(route));

  const load = () => {
    // The tabs are nothing without the page that they open with.
    const inner = page.path === 'tabs' && get(NavigationService).currentPage;
    const parts = [loadPage(route), inner && loadPage(routeOf(inner.path))] as const;
    return Promise.all(parts).then(
      ([definition]) => setLoaded(definition),
      () => setLoaded('failed'),
    );
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page is loaded once, and again when the user asks for it
  useEffect(() => void (loaded || load()), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only what is loaded counts
  useLayoutEffect(() => {
    if (loaded) onShown();
  }, [loaded]);

  const tryAgain = () => {
    setLoaded(null);
    void load();
  };
  if (!loaded) return <PageLoader />;
  if (loaded === 'failed') return <PageFailure onTryAgain={tryAgain} />;
  return (
    <PageBoundary onShown={onShown}>
      <LoadedPage page={page} definition={loaded} />
    </PageBoundary>
  );
}

/** Its holders come first, then the listeners of its views, then the events that start it. */
function LoadedPage({ page, definition: { view: View, ...definition } }: { page: Page; definition: AnyPage }) {
  const navigation = get(NavigationService);
  const lastArgs = useRef<unknown>(undefined);
  // A page that leaves may be drawn once more, when its arguments are no longer kept for it.
  if (navigation.isOpen(page)) lastArgs.current = navigation.argsOf(page);
  // The route table sees to it that a path's page takes what the path is opened with.
  const args = lastArgs.current as never;
  const [holders] = useState(() => definition.holders(args));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a page starts once
  useEffect(() => {
    definition.start(holders, args);
    return () => {
      for (const holder of Object.values(holders)) holder.close();
    };
  }, []);

  return <View {...holders} args={args} />;
}
