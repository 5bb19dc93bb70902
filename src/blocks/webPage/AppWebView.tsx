import { type ReactNode, useEffect, useRef } from 'react';
import { useHolder } from '#core/useHolder.ts';
import type { WebPageArgs } from '#frame/navigation/routeArgs.ts';
import { LoadingLine } from '#ui/controls/LoadingLine.tsx';
import { WebNavigationBar } from '#ui/controls/WebNavigationBar.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useIsOnTop } from '#ui/pages/useIsOnTop.ts';
import { useLeaveForm } from '#ui/pages/useLeaveForm.ts';
import css from './AppWebView.module.css';
import type { WebViewBloc } from './WebViewBloc.ts';

interface AppWebViewProps {
  web: WebViewBloc;
  args: WebPageArgs;
  /** At the end of the title's row. */
  trailing?: ReactNode;
}

/** Shows outside web content. It can be left at any time, also while it loads. */
export function AppWebView({ web, args, trailing }: AppWebViewProps) {
  const { isLoading, isPageVisible, hasFailed, isWindowOpen, ...history } = useHolder(web);
  const isHidden = !isPageVisible || hasFailed;
  // The arrow first leads back from there, whatever the page itself asks before it is left.
  const isInWindow = isWindowOpen && !isHidden;
  const isAside = !useIsOnTop() || isHidden;
  const place = useRef<HTMLDivElement>(null);
  const close = useClosePage();
  // Its own buttons ask by themselves.
  useLeaveForm(() => args.isPaymentPage === true && !web.isClosed);
  useEffect(() => (place.current ? web.showIn(place.current, close) : undefined), [web, close]);
  useEffect(() => web.setAside(isAside), [web, isAside]);
  return (
    <BrandScaffold
      title={args.title}
      showBackButton={isInWindow || args.showBackArrow !== false}
      onBack={isInWindow ? web.closeWindow : args.onBack}
      trailing={trailing}
      showCloseButton={args.showCloseIcon}
      onClose={args.onClose}
      topInset={0}
      sideInset={0}
      uncappedBody
      body={
        <div className={css.page}>
          <div ref={place} className={css.content} data-hidden={isHidden} />
          {isLoading && <LoadingLine />}
          {hasFailed && <LoadFailure onTryAgain={web.load} />}
        </div>
      }
      bottomPanel={
        args.showNavigationBar && <WebNavigationBar {...history} onBack={web.goBack} onForward={web.goForward} />
      }
    />
  );
}
