import { useHolder } from '#core/useHolder.ts';
import type { UserAddress } from '#data/models/address.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { showOkDialog } from '#ui/dialogs/AppDialogs.tsx';
import { confirmDiscardChanges } from '#ui/dialogs/confirmDiscardChanges.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { openAddressForm } from './openAddressForm.ts';
import type { SavedAddressesBloc } from './SavedAddressesBloc.ts';
import { SavedAddressList } from './SavedAddressList.tsx';

interface AddressSelectionListProps {
  saved: SavedAddressesBloc;
  /** The address that was chosen before. */
  former: UserAddress | null;
  /** Called with the chosen address, or null when the former one was deleted and none took its place. */
  onDone: (chosen?: UserAddress | null) => void;
}

/** Where a request is given one of the saved addresses, or a new one. */
export function AddressSelectionList({ saved, former, onDone }: AddressSelectionListProps) {
  const { text } = useTexts();
  const { addresses, selected, isLoading } = useHolder(saved);

  const confirm = () => (selected ? onDone(selected) : void showOkDialog(text('emptyAddressSelectionMessage')));
  const add = async () => {
    const added = await openAddressForm(saved, null);
    if (added) onDone(added);
  };
  const leave = async () => {
    if (!addresses) return onDone();
    // Whoever leaves without a choice may still have changed or deleted the former one.
    const kept = addresses.find(({ id }) => id === former?.id) ?? null;
    if (selected?.id === kept?.id || (await confirmDiscardChanges())) onDone(kept);
  };
  return (
    <BrandScaffold
      title={text('savedAddresses')}
      showCloseButton
      onClose={() => void leave()}
      isLoading={isLoading}
      scrollBody={<SavedAddressList saved={saved} canChoose />}
      bottomPanel={
        addresses?.length === 0 ? (
          <BottomActionPanel primaryText={text('addNewAddress')} onPrimary={() => void add()} />
        ) : (
          <BottomActionPanel
            isVertical
            primaryText={text('confirm')}
            onPrimary={confirm}
            secondaryText={text('addNewAddress')}
            onSecondary={() => void add()}
          />
        )
      }
    />
  );
}
