import { Cubit } from '#core/Cubit.ts';
import type { RouteArgs } from './routeArgs.ts';
import { type RoutePath, tabOf } from './routes.ts';
import { allTabs, type DashboardTab, tabRoots } from './tabs.ts';

export interface Page {
  readonly id: number;
  readonly path: keyof RouteArgs;
  /** The tab that was shown before this page brought its own to the front. */
  readonly formerTab?: DashboardTab;
}

export interface NavigationState {
  /** Bottom to top. */
  readonly pages: readonly Page[];
  readonly tab: DashboardTab;
  /** A tab without pages has not been visited. */
  readonly tabPages: Readonly<Record<DashboardTab, readonly Page[]>>;
}

/** What a page is opened with; left out where it takes nothing. */
type Args<Path extends RoutePath> = undefined extends RouteArgs[Path]
  ? [args?: RouteArgs[Path]]
  : [args: RouteArgs[Path]];

interface Opened {
  args: unknown;
  close: (result: unknown) => void;
  hasEntries?: () => boolean;
  /** It closes by itself, once something else has ended. */
  isWaiting?: boolean;
}

const noTabPages: NavigationState['tabPages'] = { home: [], myVehicles: [], clientCare: [], more: [] };

/** Opens, replaces and closes pages. State holders use it as well as views do. */
export class NavigationService extends Cubit<NavigationState> {
  #nextId = 1;
  /** Arguments may hold functions and whole holders, so they are kept beside the state. */
  readonly #opened = new Map<number, Opened>();

  constructor() {
    super({ pages: [], tab: 'home', tabPages: noTabPages });
  }

  /** Opens a page above the current one and answers what it is closed with, or nothing when it was removed. */
  pushRoute<Result = undefined, Path extends RoutePath = RoutePath>(
    path: Path,
    ...[args]: Args<Path>
  ): Promise<Result | undefined> {
    const tab = tabOf(path);
    if (tab && this.#top?.path === 'tabs') return this.#pushInTab(tab, path, args);
    const { page, closed } = this.#open<Result>(path, args);
    this.#show({ pages: [...this.state.pages, page] });
    return closed;
  }

  /** Leaves the page, or a tab with its pages, as all there is. Other tabs keep theirs. */
  goToRoute<Path extends RoutePath>(path: Path, ...[args]: Args<Path>): void {
    const tab = tabOf(path);
    if (!tab) {
      this.#show({ pages: [this.#open(path, args).page], tabPages: noTabPages, tab: 'home' });
      return;
    }
    const tabs = this.state.pages.find(({ path }) => path === 'tabs') ?? this.#open('tabs', undefined).page;
    const root = this.#tabRoot(tab);
    const isRoot = path === tabRoots[tab];
    if (isRoot && args !== undefined) this.#setArgs(root, args);
    const own = isRoot ? [root] : [root, this.#open(path, args).page];
    this.#show({ pages: [tabs], tab, tabPages: { ...this.state.tabPages, [tab]: own } });
  }

  /** Has whoever leads elsewhere ask, as long as the user would lose something with the page. */
  keepPage({ id }: Page, hasEntries: () => boolean): void {
    const opened = this.#opened.get(id);
    if (opened) opened.hasEntries = hasEntries;
  }

  /** Whether `goToRoute` would close a page that is to be kept. */
  wouldLoseEntries(path: RoutePath): boolean {
    const { pages, tabPages } = this.state;
    const tab = tabOf(path);
    const closed = [...pages, ...(tab ? tabPages[tab] : Object.values(tabPages).flat())];
    return closed.some(({ id }) => this.#opened.get(id)?.hasEntries?.());
  }

  /** Puts a page in the place of the current one. In place of a tab's page it lies above the tabs. */
  replaceRoute<Path extends RoutePath>(path: Path, ...[args]: Args<Path>): void {
    const { pages, tab, tabPages } = this.state;
    const { page } = this.#open(path, args);
    if (this.#top?.path === 'tabs') {
      const own = this.canPop ? tabPages[tab].slice(0, -1) : tabPages[tab];
      this.#show({ pages: [...pages, page], tabPages: { ...tabPages, [tab]: own } });
    } else {
      this.#show({ pages: [...pages.slice(0, -1), page] });
    }
  }

  /** Closes the page that the user sees, if there is one below it. */
  popIfPossible(result?: unknown): void {
    if (this.currentPage) this.closePage(this.currentPage, result);
  }

  /** Closes a page, which the user may have turned away from. The last one of a stack stays. */
  closePage(closed: Page, result?: unknown): void {
    const { pages, tab, tabPages } = this.state;
    const owner = allTabs.find(key => tabPages[key].includes(closed));
    const stack = owner ? tabPages[owner] : pages;
    const opened = this.#opened.get(closed.id);
    if (stack.length < 2 || opened?.isWaiting) return;
    opened?.close(result);
    const rest = stack.filter(page => page !== closed);
    const isSeen = closed === this.currentPage;
    if (!owner) this.#show({ pages: rest });
    else this.#show({ tab: (isSeen && closed.formerTab) || tab, tabPages: { ...tabPages, [owner]: rest } });
  }

  /** Closes the pages above the one with this path. Opens it when it is nowhere. */
  popUntilRoute<Path extends RoutePath>(path: Path, ...args: Args<Path>): void {
    const { pages, tab, tabPages } = this.state;
    const position = (stack: readonly Page[], sought: Page['path']) =>
      stack.findLastIndex(page => page.path === sought);
    const tabs = position(pages, 'tabs');
    const inTab = position(tabPages[tab], path);
    if (position(pages, path) >= 0) {
      this.#show({ pages: pages.slice(0, position(pages, path) + 1) });
    } else if (tabs >= 0 && inTab >= 0) {
      const own = tabPages[tab].slice(0, inTab + 1);
      this.#show({ pages: pages.slice(0, tabs + 1), tabPages: { ...tabPages, [tab]: own } });
    } else {
      this.goToRoute(path, ...args);
    }
  }

  /** Closes a page after something else, and not before. The result stands even if it is removed meanwhile. */
  closePageAfter(wait: Promise<unknown>, closed: Page, result: unknown): void {
    const opened = this.#opened.get(closed.id);
    if (!opened) return;
    const { close } = opened;
    Object.assign(opened, { isWaiting: true, close: () => close(result) });
    void wait.then(() => {
      opened.isWaiting = false;
      this.closePage(closed);
    });
  }

  /** Brings a tab to the front with the pages that it had. */
  selectTab(tab: DashboardTab): void {
    const { tabPages } = this.state;
    this.#show({ tab, tabPages: tabPages[tab].length ? tabPages : { ...tabPages, [tab]: [this.#tabRoot(tab)] } });
  }

  isOpen = (page: Page): boolean => this.#opened.has(page.id);
  argsOf = (page: Page): unknown => this.#opened.get(page.id)?.args;

  /** The page that the user sees. */
  get currentPage(): Page | undefined {
    return this.#topStack.at(-1);
  }

  /** For what follows a late answer: does the user still see the page that he sees now, or has he gone elsewhere? */
  watchPlace(): () => boolean {
    const { currentPage } = this;
    return () => this.currentPage === currentPage;
  }

  /** Whether there is a page below the one that the user sees. */
  get canPop(): boolean {
    return this.#topStack.length > 1;
  }

  get #topStack(): readonly Page[] {
    const { pages, tab, tabPages } = this.state;
    return this.#top?.path === 'tabs' ? tabPages[tab] : pages;
  }

  get #top(): Page | undefined {
    return this.state.pages.at(-1);
  }

  #pushInTab<Result>(tab: DashboardTab, path: RoutePath, args: unknown): Promise<Result | undefined> {
    const { tab: formerTab, tabPages } = this.state;
    if (path === tabRoots[tab]) {
      this.selectTab(tab);
      return Promise.resolve(undefined);
    }
    const { page, closed } = this.#open<Result>(path, args);
    const below = tabPages[tab].length ? tabPages[tab] : [this.#tabRoot(tab)];
    const own = [...below, formerTab === tab ? page : { ...page, formerTab }];
    this.#show({ tab, tabPages: { ...tabPages, [tab]: own } });
    return closed;
  }

  #tabRoot(tab: DashboardTab): Page {
    return this.state.tabPages[tab][0] ?? this.#open(tabRoots[tab], undefined).page;
  }

  #open<Result>(path: Page['path'], args: unknown): { page: Page; closed: Promise<Result | undefined> } {
    const page = { id: this.#nextId++, path };
    const closed = new Promise<Result | undefined>(resolve => {
      this.#opened.set(page.id, { args, close: result => resolve(result as Result | undefined) });
    });
    return { page, closed };
  }

  #setArgs(page: Page, args: unknown): void {
    const opened = this.#opened.get(page.id);
    if (opened) opened.args = args;
  }

  #show(changes: Partial<NavigationState>): void {
    const next = this.copy(changes);
    const kept = new Set([next.pages, ...Object.values(next.tabPages)].flat().map(({ id }) => id));
    const removed = [...this.#opened].filter(([id]) => !kept.has(id));
    for (const [id] of removed) this.#opened.delete(id);
    this.emit(next);
    for (const [, { close }] of removed) close(undefined);
  }
}
