import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { WebPageArgs } from '#frame/navigation/routeArgs.ts';
import { webAddress } from '#platform/webFrame.ts';
import { openExternalUrl } from '#ui/links/openLink.ts';
import type { webPageRoutes } from './routes.ts';

/** Shows what a link of the backend leads to. Within a page, neither browsers nor Androids show a PDF file. */
export function openWebPage(path: keyof typeof webPageRoutes, args: WebPageArgs): void {
  const address = webAddress(args.url);
  if (address && /\.pdf$/i.test(new URL(address).pathname)) void openExternalUrl(address);
  else void get(NavigationService).pushRoute(path, args);
}
