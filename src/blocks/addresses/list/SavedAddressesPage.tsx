import type { UserAddress } from '#data/models/address.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { SavedAddressesArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { AddressSelectionList } from './AddressSelectionList.tsx';
import { SavedAddressesBloc } from './SavedAddressesBloc.ts';

export default page('/saved_addresses', {
  holders: () => ({ saved: get(SavedAddressesBloc) }),
  start: ({ saved }, args) => saved.add({ type: 'SavedAddressesArgsReceived', args }),
  view: SavedAddressesPage,
});

function SavedAddressesPage({ saved, args }: { saved: SavedAddressesBloc; args: SavedAddressesArgs }) {
  const close = (chosen?: UserAddress | null) => get(NavigationService).popIfPossible(chosen);
  return <AddressSelectionList saved={saved} former={args.selected} onDone={close} />;
}
