import { useState } from 'react';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { isReplaced } from '#platform/ownVersion.ts';
import { LoadFailure } from './LoadFailure.tsx';
import { useClosePage } from './useClosePage.ts';

/** In place of a page whose code could not be fetched, or that failed while it was drawn. */
export function PageFailure({ onTryAgain }: { onTryAgain: () => void }) {
  const [canGoBack] = useState(get(NavigationService).canPop);
  const close = useClosePage();
  const tryAgain = async () => {
    if (await isReplaced()) window.location.reload();
    else onTryAgain();
  };
  return <LoadFailure onTryAgain={() => void tryAgain()} onBack={canGoBack ? () => close() : undefined} />;
}
