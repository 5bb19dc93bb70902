import type { WebPageArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { AppWebView } from './AppWebView.tsx';
import { WebViewBloc } from './WebViewBloc.ts';

/** The page of every route to outside web content. */
export default page('/kvxWebView', {
  holders: (args: WebPageArgs) => ({ web: new WebViewBloc(args) }),
  view: AppWebView,
});
