import { useEffect, useState } from 'react';
import { get } from '#frame/locator.ts';
import { NavigationService, type Page } from '#frame/navigation/NavigationService.ts';
import type { AnyPage, Route } from '#frame/navigation/routes.ts';
import { LoadFailure } from './LoadFailure.tsx';
import { PageBoundary } from './PageBoundary.tsx';
import { PageLoader } from './PageLoader.tsx';

/** One page: a loader until its code is there, another try when that fails. */
export function PageView({ page, route }: { page: Page; route: Route }) {
  const [loaded, setLoaded] = useState<AnyPage | 'failed' | null>(null);
  const [attempt, setAttempt] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt loads again
  useEffect(() => {
    let isWanted = true;
    const show = (result: AnyPage | 'failed') => isWanted && setLoaded(result);
    route.load().then(show, () => show('failed'));
    return () => {
      isWanted = false;
    };
  }, [route, attempt]);

  const tryAgain = () => {
    setLoaded(null);
    setAttempt(attempt + 1);
  };
  if (!loaded) return <PageLoader />;
  if (loaded === 'failed') return <LoadFailure onTryAgain={tryAgain} />;
  return (
    <PageBoundary>
      <LoadedPage page={page} definition={loaded} />
    </PageBoundary>
  );
}

/** Its holders come first, then the listeners of its views, then the events that start it. */
function LoadedPage({ page, definition: { view: View, ...definition } }: { page: Page; definition: AnyPage }) {
  const args = get(NavigationService).argsOf(page);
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
