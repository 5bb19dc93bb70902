/*
 * Brings up the services that controls rely on, then draws the chosen group inside a real page
 * stack. The order matters: storage and texts are loaded first, then services are registered, then
 * the theme is applied and the first route is set, and only then is anything rendered. After that,
 * NavigationService holds the open pages, GalleryView follows it, and routesOf turns each path
 * into a page.
 */
import type { Root } from 'react-dom/client';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService, type Page } from '#frame/navigation/NavigationService.ts';
import { type AnyPage, page, type Route } from '#frame/navigation/routes.ts';
import { registerServices } from '#frame/registerServices.ts';
import { preferences } from '#frame/storage/preferences.ts';
import { stateStore } from '#frame/storage/stateStore.ts';
import { loadAppTexts } from '#l10n/loadAppTexts.ts';
import { currentTexts, onTextsChanged } from '#l10n/texts.ts';
import { MessageStripView } from '#ui/dialogs/MessageStripView.tsx';
import { modals } from '#ui/dialogs/modals.ts';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { PageStack } from '#ui/pages/PageStack.tsx';
import { RouteTable } from '#ui/pages/RouteTable.ts';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import { applyTheme } from '#ui/theme/applyTheme.ts';
import { followScreen } from '#ui/theme/screen.ts';
import type { Group } from './groups/index.ts';
import { SpecimenList } from './SpecimenList.tsx';
import type { Settings } from './settings.ts';

type Groups = Readonly<Record<string, Group>>;

/** Shows controls among the services that they have in the app. */
export async function startGallery(root: Root, { look, language, group }: Settings, groups: Groups): Promise<void> {
  followScreen();
  // The three loads run side by side. If one fails, the function rejects here and nothing is
  // drawn.
  await Promise.all([preferences.load(), stateStore.open(), loadAppTexts(language, null)]);
  registerServices();
  registerSingle(AppThemeCubit, () => new AppThemeCubit());
  applyTheme(look, language);
  // Keeps the look from the address but takes the locale from the new texts, so a change of
  // language within the gallery reaches the theme too.
  onTextsChanged(() => applyTheme(look, currentTexts().locale));
  // Set before rendering, so that GalleryView already finds a page on its first draw.
  get(NavigationService).goToRoute('/prelogin');
  const start = page('/prelogin', { view: () => <SpecimenList specimens={groups[group]?.specimens ?? {}} /> });
  // The group's pages come last and win, which lets a group put its own page at '/prelogin' in
  // place of the specimen list.
  const pages = { '/prelogin': start, ...groups[group]?.pages };
  root.render(<GalleryView routeOf={routesOf(pages)} />);
}

/** Each path keeps its route, as in the app: views that are on their way out are not drawn again. */
function routesOf(pages: Partial<Record<Page['path'], AnyPage>>) {
  // Lives as long as the returned function, and routesOf is called once per start, so redrawing
  // GalleryView doesn't lose the routes.
  const routes = new Map<Page['path'], Route>();
  return (path: Page['path']): Route => {
    // A path gets its route on first use and the same object from then on. The page itself is
    // picked when the route loads, with the placeholder for paths that the group doesn't define.
    const route = routes.get(path) ?? { load: async () => pages[path] ?? otherPage(path) };
    routes.set(path, route);
    return route;
  };
}

function GalleryView({ routeOf }: { routeOf: (path: Page['path']) => Route }) {
  const navigation = get(NavigationService);
  const state = useHolder(navigation);
  // Passes on the ids of the pages that are still open, so that modals belonging to the others can
  // be closed. It works together with modalOwners below, which ties modals to a page by the same
  // id.
  useHolderListener(navigation, ({ pages }) => modals.closeOfRemovedPages(new Set(pages.map(({ id }) => id))));
  return (
    <RouteTable value={routeOf}>
      <PageStack pages={state.pages} modalOwners={({ id }) => [id]} />
      <MessageStripView />
    </RouteTable>
  );
}

/** Where controls lead that open pages of the app. */
const otherPage = (path: Page['path']): AnyPage =>
  page(path, { view: () => <BrandScaffold title={path} showBackButton body={null} /> });
