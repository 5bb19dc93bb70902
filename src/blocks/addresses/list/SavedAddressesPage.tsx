import { AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { get } from '#frame/locator.ts';
import type { SavedAddressesArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { AddressSelectionList } from './AddressSelectionList.tsx';
import { SavedAddressesBloc } from './SavedAddressesBloc.ts';

export default page('/saved_addresses', {
  holders: () => ({ saved: new SavedAddressesBloc(get(AddressRepository), get(OtpRepository)) }),
  start: ({ saved }, args) => saved.add({ type: 'SavedAddressesArgsReceived', args }),
  view: SavedAddressesPage,
});

function SavedAddressesPage({ saved, args }: { saved: SavedAddressesBloc; args: SavedAddressesArgs }) {
  return <AddressSelectionList saved={saved} former={args.selected} onDone={useClosePage()} />;
}
