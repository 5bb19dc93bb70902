/*
 * Shows the chosen pick-up address as a card, or an invitation to add one while there is none.
 * Both open the saved addresses, and what is chosen there goes to the owner, which holds the
 * address and passes it back in.
 */
import type { UserAddress } from '#data/models/address.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { AddressCard } from './AddressCard.tsx';
import { openSavedAddresses } from './openSavedAddresses.tsx';

interface PickUpAddressBlockProps {
  address: UserAddress | null;
  /** Called with null when the chosen address was deleted. */
  onChosen: (address: UserAddress | null) => void;
}

/** Where a vehicle is fetched from. Whether it can be, `addressFault` tells. */
export function PickUpAddressBlock({ address, onChosen }: PickUpAddressBlockProps) {
  const { text } = useTexts();
  // Undefined means that nothing was chosen and keeps the present address; null is passed on, as
  // it clears the address.
  const choose = async () => {
    const countryId = get(LocationDataCubit).effectiveAppCountry?.id ?? null;
    const chosen = await openSavedAddresses({ selected: address, countryId });
    if (chosen !== undefined) onChosen(chosen);
  };
  // A confirmed number comes back as a verified copy, which onChosen takes like a new choice.
  return address ? (
    <AddressCard address={address} onChange={() => void choose()} onVerified={onChosen} />
  ) : (
    <TitledCard
      icon="assets/images/icons/shared/ic_location.svg"
      title={text('Address')}
      action={text('addButtonText')}
      onAction={() => void choose()}
    />
  );
}
