/*
 * Puts the address list on a page with a bloc of its own. The route's arguments start the loading,
 * and the address chosen before is passed on for the list to compare with. Finishing the choice
 * closes the page.
 */
import type { SavedAddressesArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { AddressSelectionList } from './AddressSelectionList.tsx';
import { newSavedAddresses, type SavedAddressesBloc } from './SavedAddressesBloc.ts';

export default page('/saved_addresses', {
  holders: () => ({ saved: newSavedAddresses() }),
  start: ({ saved }, args) => saved.add({ type: 'SavedAddressesArgsReceived', args }),
  view: SavedAddressesPage,
});

function SavedAddressesPage({ saved, args }: { saved: SavedAddressesBloc; args: SavedAddressesArgs }) {
  return <AddressSelectionList saved={saved} former={args.selected} onDone={useClosePage()} />;
}
