import type { ComponentType } from 'react';
import type { Closable } from '#core/Cubit.ts';
import type { RouteArgs } from './routeArgs.ts';
import { allTabs, type DashboardTab, tabRoots } from './tabs.ts';

export type RoutePath = Exclude<keyof RouteArgs, 'tabs'>;

export interface PageSpec<Path extends keyof RouteArgs, Holders extends Record<string, Closable>> {
  /** The state holders that live as long as the page. */
  holders?: (args: RouteArgs[Path]) => Holders;
  /** Runs once the page listens to its holders. */
  start?: (holders: Holders, args: RouteArgs[Path]) => void;
  view: ComponentType<Holders & { args: RouteArgs[Path] }>;
}

/** A page's definition once its own types have done their work. */
export interface AnyPage {
  holders: (args: unknown) => Record<string, Closable>;
  start: (holders: Record<string, Closable>, args: unknown) => void;
  view: ComponentType<{ args: unknown }>;
}

export interface Route {
  /** The code of a page comes with its first visit. */
  load: () => Promise<AnyPage>;
  /** One that came with the app itself. */
  packaged?: AnyPage;
  /** The pages below stay visible. */
  seeThrough?: boolean;
}

export type Routes<Path extends keyof RouteArgs = keyof RouteArgs> = Readonly<Record<Path, Route>>;

/** Defines a page; the default export of its module. */
export function page<Path extends keyof RouteArgs, Holders extends Record<string, Closable> = Record<never, Closable>>(
  _path: Path,
  spec: PageSpec<Path, Holders>,
): AnyPage {
  const { holders = () => ({}) as Holders, start = () => undefined, view } = spec;
  return { holders, start, view } as unknown as AnyPage;
}

type PageModule = () => Promise<{ default: AnyPage }>;

interface PageOptions extends Pick<Route, 'seeThrough'> {
  /** The page that follows a request of this one. Its code comes along, so that no lost connection can keep it away. */
  successor?: PageModule;
}

/** Makes the routes of a feature, whose services are registered with the first of its pages. */
export const pagesOf =
  (register: () => Promise<unknown>) =>
  (load: PageModule, { successor, ...options }: PageOptions = {}): Route => ({
    ...options,
    load: async () => (await Promise.all([load(), register(), successor?.()]))[0].default,
  });

/** For pages with which the app may begin, or which must show when nothing can be loaded. */
export const packagedPage = (packaged: AnyPage): Route => ({ load: async () => packaged, packaged });

/** The tab to whose pages a path belongs, or null for pages above the tabs. */
export function tabOf(path: RoutePath): DashboardTab | null {
  return allTabs.find(tab => path === tabRoots[tab] || path.startsWith(`${tabRoots[tab]}/`)) ?? null;
}
