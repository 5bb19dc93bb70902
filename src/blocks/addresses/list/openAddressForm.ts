import type { UserAddress } from '#data/models/address.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { SavedAddressesBloc } from './SavedAddressesBloc.ts';

/** Has the user change an address of the list, or add one to it. */
export async function openAddressForm(saved: SavedAddressesBloc, address: UserAddress | null) {
  const { addresses, countryId } = saved.state;
  const args = { address, known: addresses ?? [], countryId };
  const result = await get(NavigationService).pushRoute<UserAddress | null>('/address_form_page', args);
  if (!result) saved.add({ type: 'SavedAddressFormLeft' });
  return result;
}
