import { AddressCard } from '#blocks/addresses/AddressCard.tsx';
import { typeAddressCode } from '#blocks/addresses/typeAddressCode.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import type { UserAddress } from '#data/models/address.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import { openAddressForm } from './openAddressForm.ts';
import type { SavedAddressesBloc, SavedAddressesState } from './SavedAddressesBloc.ts';

interface SavedAddressListProps {
  saved: SavedAddressesBloc;
  canChoose?: boolean;
}

/** The saved addresses, each of which can be changed, deleted and verified, and chosen where a request needs one. */
export function SavedAddressList({ saved, canChoose }: SavedAddressListProps) {
  const { text } = useTexts();
  const { addresses, selected, countryId, isLoading } = useHolder(saved);

  const typeCode = async ({ address, remainingTime }: NonNullable<SavedAddressesState['sentCode']>) => {
    const { phone_code, phone_number } = address;
    const phone = {
      phone_code: phone_code ?? '',
      phone_number: phone_number ?? '',
      country_id: countryId ?? undefined,
    };
    const verified = await typeAddressCode({ phone, remainingTime });
    if (!verified) return;
    showToastMessage(text('phoneVerificationSuccessMessage'));
    saved.add({ type: 'SavedAddressesLoadRequested' });
  };
  useHolderListener(saved, ({ sentCode }) => sentCode && void typeCode(sentCode));

  const edit = async (address: UserAddress) => {
    const result = await openAddressForm(saved, address);
    const message = text('editAddressSuccessMessage');
    if (result) saved.add({ type: 'SavedAddressesReplaced', addresses: result.addresses, message });
  };
  const remove = async (address: UserAddress) => {
    const question = { title: text('deleteAddress'), message: text('deleteAddressConfirmationMessage'), isFinal: true };
    if (await showConfirmationDialog({ ...question, proceedText: text('yes'), cancelText: text('no') })) {
      saved.add({ type: 'SavedAddressDeleteRequested', address });
    }
  };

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
            onEdit: () => void edit(address),
            onDelete: () => void remove(address),
            onVerify: () => saved.add({ type: 'SavedAddressOtpRequested', address }),
          }}
        />
      ))}
    </ItemList>
  );
}
