/*
 * Lets the user choose a showroom on a map or in a list and hands the choice back through a
 * callback in the route's arguments. The page sends events to its bloc and draws from the bloc's
 * state. It loads when it opens and once more when the user's position becomes known. The choice
 * reaches the caller only with the primary button; until then it lives in the bloc alone.
 */
import { useCallback, useEffect } from 'react';
import { BranchMapListView } from '#blocks/branchMap/BranchMapListView.tsx';
import { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { MapListToggleButton } from '#blocks/branchMap/MapListToggleButton.tsx';
import { useOwnPosition } from '#blocks/branchMap/useOwnPosition.ts';
import { useHolder } from '#core/useHolder.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { RequestStatus, ShowRoomsFilterType } from '#data/models/enumerations.ts';
import { get } from '#frame/locator.ts';
import type { ShowroomPickerArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { PreferredShowroomBloc } from './PreferredShowroomBloc.ts';

export default page('/preferredShowRoom', {
  // The bloc starts from the preselection, which may be missing and then counts as null.
  holders: ({ preselected = null }: ShowroomPickerArgs) => ({
    showrooms: new PreferredShowroomBloc(get(LocatorRepository), preselected),
  }),
  view: PreferredShowroomPage,
});

function PreferredShowroomPage({ showrooms, args }: { showrooms: PreferredShowroomBloc; args: ShowroomPickerArgs }) {
  const { text } = useTexts();
  const { branches, selectedBranch, status, fault, viewMode } = useHolder(showrooms);
  // Null at first if the device has not told yet. The effect below depends only on whether there
  // is a position, so the first one loads again, while later movements of the user do not.
  const position = useOwnPosition();
  // A claim without a list of allowed showrooms gets an empty list, not all of them.
  const { filter, allowedShowrooms = [] } = args;
  // For the claim of an offer the showrooms come from the arguments and the backend is not asked.
  // The same function serves as the retry after a failure, then with the position of the latest
  // render.
  const load = () =>
    showrooms.add(
      filter === ShowRoomsFilterType.claimOffer
        ? { type: 'SetPreferredShowroomsEvent', position, branches: allowedShowrooms }
        : { type: 'LoadPreferredShowroomsEvent', position, filter },
    );
  // biome-ignore lint/correctness/useExhaustiveDependencies: another place has other near ones
  useEffect(load, [showrooms, position === null]);

  // Keeps its identity between renders for as long as the bloc is the same.
  const select = useCallback(
    (branch: BranchModel | null) => showrooms.add({ type: 'SelectPreferredShowroomEvent', branch }),
    [showrooms],
  );
  const close = useClosePage();
  const finish = () => {
    // Without a choice the page stays open, and the caller hears nothing.
    if (!selectedBranch) return showToastMessage(text('selectShowRoomMessage'));
    // The caller has the choice before the page begins to close.
    args.onSelected(selectedBranch);
    close();
  };
  return (
    <BrandScaffold
      title={text(args.isForGoods ? 'showroomPickup' : 'preferredShowroom')}
      showBackButton
      trailing={
        <MapListToggleButton
          viewMode={viewMode}
          onToggled={() => showrooms.add({ type: 'TogglePreferredShowroomViewEvent' })}
        />
      }
      topInset={0}
      sideInset={0}
      uncappedBody
      body={
        <BranchMapListView
          tab="showroom"
          branches={branches}
          selectedBranch={selectedBranch}
          onSelected={select}
          viewMode={viewMode}
          ownPosition={position}
          isLoading={status === RequestStatus.requesting}
          onTryAgain={status === RequestStatus.completedWithFailure ? load : undefined}
          fault={fault}
          isChoice
        />
      }
      bottomPanel={<BottomActionPanel onPrimary={finish} onSecondary={() => close()} />}
    />
  );
}
