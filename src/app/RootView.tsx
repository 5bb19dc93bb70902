/*
 * Draws the navigation state as a stack of pages and clears away what belongs to pages already
 * left. Both the drawing and the clearing follow the one navigation service.
 */
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService, type Page } from '#frame/navigation/NavigationService.ts';
import { MessageStripView } from '#ui/dialogs/MessageStripView.tsx';
import { modals } from '#ui/dialogs/modals.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { PageStack } from '#ui/pages/PageStack.tsx';
import { RouteTable } from '#ui/pages/RouteTable.ts';
import { routeOf } from './routeTable.tsx';

/** The pages of the app and, above them all, the message strip. */
export function RootView() {
  const navigation = get(NavigationService);
  const { pages, tab, tabPages } = useHolder(navigation);
  useHolderListener(navigation, state => {
    // The pages of every tab count as open, not just those of the chosen one, so a dialog in a
    // hidden tab outlasts a change of tab.
    const open = [state.pages, ...Object.values(state.tabPages)].flat();
    modals.closeOfRemovedPages(new Set(open.map(({ id }) => id)));
    messageStrip.changePage();
  });
  // The page "tabs" stands for the chosen tab's own stack, so the ids of that stack's pages take
  // the place of its own.
  const modalOwners = (page: Page) => (page.path === 'tabs' ? tabPages[tab] : [page]).map(({ id }) => id);
  return (
    <RouteTable value={routeOf}>
      <PageStack pages={pages} modalOwners={modalOwners} />
      <MessageStripView />
    </RouteTable>
  );
}
