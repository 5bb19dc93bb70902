/*
 * Draws the addresses held by a SavedAddressesBloc as cards, or a failure or an empty state in
 * their place. The list keeps no state of its own: what the user does on a card becomes an event
 * for the bloc, after the form or a question where one is needed, and the bloc's next state
 * redraws the cards.
 */
import { AddressCard } from '#blocks/addresses/AddressCard.tsx';
import { useHolder } from '#core/useHolder.ts';
import type { UserAddress } from '#data/models/address.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import { openAddressForm } from './openAddressForm.ts';
import type { SavedAddressesBloc } from './SavedAddressesBloc.ts';

interface SavedAddressListProps {
  saved: SavedAddressesBloc;
  /**
   * Without it a tap on a card chooses nothing.
   */
  canChoose?: boolean;
}

/** The saved addresses, each of which can be changed, deleted and verified, and chosen where a request needs one. */
export function SavedAddressList({ saved, canChoose }: SavedAddressListProps) {
  const { text } = useTexts();
  const { addresses, selected, isLoading } = useHolder(saved);

  const edit = async (address: UserAddress) => {
    const changed = await openAddressForm(saved, address);
    const message = text('editAddressSuccessMessage');
    // Undefined means that nothing was saved, so there is nothing to announce.
    if (changed !== undefined) saved.add({ type: 'SavedAddressesReplaced', message });
  };
  const remove = async (address: UserAddress) => {
    const question = { title: text('deleteAddress'), message: text('deleteAddressConfirmationMessage'), isFinal: true };
    // The event goes out only after a yes; the card stays until the bloc's addresses change.
    if (await showConfirmationDialog({ ...question, proceedText: text('yes'), cancelText: text('no') })) {
      saved.add({ type: 'SavedAddressDeleteRequested', address });
    }
  };

  // Null addresses mean either a load under way or one that failed, and isLoading tells which.
  // This must come before the length is read.
  if (!addresses)
    return isLoading ? null : <LoadFailure onTryAgain={() => saved.add({ type: 'SavedAddressesLoadRequested' })} />;
  if (!addresses.length) return <EmptyStateView message={text('noAddressesMessage')} />;
  return (
    <ItemList>
      {addresses.map(address => (
        <AddressCard
          key={address.id}
          address={address}
          isSelected={address.id === selected?.id}
          onSelected={canChoose ? () => saved.add({ type: 'SavedAddressSelected', address }) : undefined}
          care={{
            // The bloc gets no event from this tap itself, only after the form has closed.
            onEdit: () => void edit(address),
            onDelete: () => void remove(address),
            onVerify: () => saved.add({ type: 'SavedAddressOtpRequested', address }),
          }}
        />
      ))}
    </ItemList>
  );
}
