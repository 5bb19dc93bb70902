import type { FunctionComponent } from 'react';
import type { Closable } from '#core/Cubit.ts';
import type { RouteArgs } from './routeArgs.ts';
import { allTabs, type DashboardTab, tabRoots } from './tabs.ts';

export type RoutePath = Exclude<keyof RouteArgs, 'tabs'>;

export interface PageSpec<Path extends keyof RouteArgs, Holders extends Record<string, Closable>> {
  /** The state holders that live as long as the page. */
  holders?: (args: RouteArgs[Path]) => Holders;
  /** Runs once the page listens to its holders. */
  start?: (holders: Holders, args: RouteArgs[Path]) => void;
  view: FunctionComponent<Holders & { args: RouteArgs[Path] }>;
}

/** A page's definition, of whose own types only the arguments still count. */
export interface AnyPage<Args = never> {
  holders: (args: Args) => Record<string, Closable>;
  start: (holders: Record<string, Closable>, args: Args) => void;
  view: FunctionComponent<{ args: Args }>;
}

export interface Route<Args = never> {
  /** The code of a page comes with its first visit. */
  load: () => Promise<AnyPage<Args>>;
  /** One that came with the app itself. */
  packaged?: AnyPage<Args>;
  /** The pages below stay visible. */
  seeThrough?: boolean;
}

/** Each path leads to a page that takes its arguments. */
export type Routes = { readonly [Path in keyof RouteArgs]: Route<RouteArgs[Path]> };

/** Defines a page; the default export of its module. */
export function page<Path extends keyof RouteArgs, Holders extends Record<string, Closable> = Record<never, Closable>>(
  _path: Path,
  spec: PageSpec<Path, Holders>,
): AnyPage<RouteArgs[Path]> {
  const { holders = () => ({}) as Holders, start = () => undefined, view } = spec;
  return { holders, start, view } as unknown as AnyPage<RouteArgs[Path]>;
}

type PageModule<Args = never> = () => Promise<{ default: AnyPage<Args> }>;

interface PageOptions extends Pick<Route, 'seeThrough'> {
  /** The page that follows a request of this one. Its code comes along, so that no lost connection can keep it away. */
  successor?: PageModule;
}

/** Makes the routes of a feature, whose services are registered with the first of its pages. */
export const pagesOf =
  (register: () => Promise<unknown>) =>
  <Args>(load: PageModule<Args>, { successor, ...options }: PageOptions = {}): Route<Args> => ({
    ...options,
    load: async () => (await Promise.all([load(), register(), successor?.()]))[0].default,
  });

/** For pages with which the app may begin, or which must show when nothing can be loaded. */
export const packagedPage = <Args>(packaged: AnyPage<Args>): Route<Args> => ({ load: async () => packaged, packaged });

/** The tab to whose pages a path belongs, or null for pages above the tabs. */
export function tabOf(path: RoutePath): DashboardTab | null {
  return allTabs.find(tab => path === tabRoots[tab] || path.startsWith(`${tabRoots[tab]}/`)) ?? null;
}
