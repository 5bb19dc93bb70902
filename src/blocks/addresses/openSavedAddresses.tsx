import './register.ts';
import type { UserAddress } from '#data/models/address.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { SavedAddressesArgs } from '#frame/navigation/routeArgs.ts';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { layoutOf } from '#ui/theme/layout.ts';
import { screenSize } from '#ui/theme/screen.ts';
import { AddressSelectionList } from './list/AddressSelectionList.tsx';
import { newSavedAddresses, type SavedAddressesBloc } from './list/SavedAddressesBloc.ts';

type Answer = UserAddress | null;

/**
 * Has the user choose one of his addresses, on a page or, where there is room, in a dialog. Answers it, null when the
 * one chosen before was deleted, or nothing when all stays as it was.
 */
export async function openSavedAddresses(args: SavedAddressesArgs): Promise<Answer | undefined> {
  if (layoutOf(screenSize.state).isCompactLayout) {
    return get(NavigationService).pushRoute<Answer>('/saved_addresses', args);
  }
  const saved = newSavedAddresses();
  saved.add({ type: 'SavedAddressesArgsReceived', args });
  const dialog = <SavedAddressesDialog saved={saved} former={args.selected} />;
  const answer = await showAdaptiveModal<Answer>(dialog, { holdsPage: true, dismissible: false });
  saved.close();
  return answer;
}

function SavedAddressesDialog(list: { saved: SavedAddressesBloc; former: Answer }) {
  return <AddressSelectionList {...list} onDone={useCloseModal()} />;
}
