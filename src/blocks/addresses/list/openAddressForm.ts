import type { UserAddress } from '#data/models/address.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { AddressFormResult } from '#frame/navigation/routeArgs.ts';
import type { SavedAddressesBloc } from './SavedAddressesBloc.ts';

/** Has the user change an address of the list, or add one to it. */
export function openAddressForm({ state }: SavedAddressesBloc, address: UserAddress | null) {
  const args = { address, known: state.addresses ?? [], countryId: state.countryId };
  return get(NavigationService).pushRoute<AddressFormResult>('/address_form_page', args);
}
