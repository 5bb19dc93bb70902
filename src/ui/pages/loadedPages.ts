import type { AnyPage, Route } from '#frame/navigation/routes.ts';

const loadedPages = new WeakMap<Route, AnyPage>();

/** The page of a route whose code has come already: it can be shown at once. */
export const loadedPage = (route: Route): AnyPage | null => route.packaged ?? loadedPages.get(route) ?? null;

export async function loadPage(route: Route): Promise<AnyPage> {
  const page = await route.load();
  loadedPages.set(route, page);
  return page;
}
