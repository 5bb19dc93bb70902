import { useCallback } from 'react';
import { BranchMapListView } from '#blocks/branchMap/BranchMapListView.tsx';
import { currentBranchesQuery } from '#blocks/branchMap/branches.ts';
import { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { MapListToggleButton } from '#blocks/branchMap/MapListToggleButton.tsx';
import { useOwnPosition } from '#blocks/branchMap/useOwnPosition.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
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
  holders: () => ({ showrooms: new PreferredShowroomBloc(get(LocatorRepository)) }),
  start: ({ showrooms }, args) => {
    showrooms.add({ type: 'SelectPreferredShowroomEvent', branch: args.preselected ?? null });
    load(showrooms, args);
  },
  view: PreferredShowroomPage,
});

function load(showrooms: PreferredShowroomBloc, { filter, allowedShowrooms = [] }: ShowroomPickerArgs): void {
  showrooms.add(
    filter === ShowRoomsFilterType.claimOffer
      ? { type: 'SetPreferredShowroomsEvent', branches: allowedShowrooms }
      : { type: 'LoadPreferredShowroomsEvent', query: currentBranchesQuery(), filter },
  );
}

function PreferredShowroomPage({ showrooms, args }: { showrooms: PreferredShowroomBloc; args: ShowroomPickerArgs }) {
  const { text } = useTexts();
  const { branches, selectedBranch, status, viewMode } = useHolder(showrooms);
  const ownPosition = useOwnPosition();
  useHolderListener(showrooms, ({ message }) => showToastMessage(message ?? ''));

  const select = useCallback(
    (branch: BranchModel | null) => showrooms.add({ type: 'SelectPreferredShowroomEvent', branch }),
    [showrooms],
  );
  const close = useClosePage();
  const finish = () => {
    if (!selectedBranch) return showToastMessage(text('selectShowRoomMessage'));
    args.onSelected(selectedBranch);
    close();
  };
  return (
    <BrandScaffold
      title={text('showroomPickup')}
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
          ownPosition={ownPosition}
          isLoading={status === RequestStatus.requesting}
          onTryAgain={status === RequestStatus.completedWithFailure ? () => load(showrooms, args) : undefined}
        />
      }
      bottomPanel={<BottomActionPanel onPrimary={finish} onSecondary={() => close()} />}
    />
  );
}
