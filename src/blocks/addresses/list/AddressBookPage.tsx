/*
 * Shows the saved addresses as a settings page, with a button that adds one. The page creates the
 * SavedAddressesBloc, asks it to load at the start and shares it with the list, which draws the
 * addresses and handles changes to them.
 */
import { useHolder } from '#core/useHolder.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { openAddressForm } from './openAddressForm.ts';
import { newSavedAddresses, type SavedAddressesBloc } from './SavedAddressesBloc.ts';
import { SavedAddressList } from './SavedAddressList.tsx';

export default page('/settings/saved_addresses', {
  holders: () => ({ saved: newSavedAddresses() }),
  start: ({ saved }) => {
    get(AnalyticsService).executeEvent('savedAddressesScreenViewed');
    saved.add({ type: 'SavedAddressesLoadRequested' });
  },
  view: AddressBookPage,
});

/** The user's address book, from the settings. */
function AddressBookPage({ saved }: { saved: SavedAddressesBloc }) {
  const { text } = useTexts();
  // Only the loading flag is read here; SavedAddressList reads the addresses itself.
  const isLoading = useHolder(saved, state => state.isLoading);
  const add = async () => {
    const added = await openAddressForm(saved, null);
    const message = text('addAddressSuccessMessage');
    // Null still earns the message, because the form closes with null when an address was saved
    // but cannot be told from the others.
    if (added !== undefined) saved.add({ type: 'SavedAddressesReplaced', message });
  };
  return (
    <BrandScaffold
      title={text('savedAddresses')}
      showBackButton
      isLoading={isLoading}
      scrollBody={<SavedAddressList saved={saved} />}
      bottomPanel={<BottomActionPanel primaryText={text('addNewAddress')} onPrimary={() => void add()} />}
    />
  );
}
