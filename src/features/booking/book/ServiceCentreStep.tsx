/*
 * Draws the first step, a map or list of service centres from which one is chosen. Centres, their
 * loading status and the selection all come from the bloc; this code asks for a load when the step
 * appears and passes choices back as events. The page's toggle switches between map and list
 * through the same state.
 */
import { useCallback, useEffect } from 'react';
import { BranchMapListView } from '#blocks/branchMap/BranchMapListView.tsx';
import { useAppCountryId } from '#blocks/branchMap/useAppCountryId.ts';
import { useOwnPosition } from '#blocks/branchMap/useOwnPosition.ts';
import { useHolder } from '#core/useHolder.ts';
import type { BranchModel } from '#data/models/branch.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { latestUserLocation } from '#platform/geolocation.ts';
import type { BookAServiceBloc } from './BookAServiceBloc.ts';
import css from './ServiceCentreStep.module.css';

/** Where the vehicle is to be serviced. */
export function ServiceCentreStep({ booking }: { booking: BookAServiceBloc }) {
  const { centres, selectedCentre, closureNotice, centreViewMode, centresStatus, centresFault } = useHolder(booking);
  const { text } = useTexts();
  // Only the change between having no position and having one asks for the centres again. Moving
  // about while a position is known does not, which spares a request for each new reading.
  const ownPosition = useOwnPosition();
  const countryId = useAppCountryId();
  // Another country is heard of before the new position in it has been drawn.
  const load = () => booking.add({ type: 'LoadServiceCentres', position: ownPosition && latestUserLocation() });
  // Null is passed on as well and stands for no centre selected. The callback stays the same
  // function until the bloc changes.
  const choose = useCallback(
    (centre: BranchModel | null) => booking.add({ type: 'SelectServiceCentre', centre }),
    [booking],
  );
  const chooseInList = useCallback(
    (centre: BranchModel) => booking.add({ type: 'SelectServiceCentre', centre, isFromList: true }),
    [booking],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: another country has other centres, another place other near ones
  useEffect(load, [booking, countryId, ownPosition === null]);

  // Trying again is offered only after a failed load, and it runs the same load as the effect
  // above.
  return (
    <div className={css.centres}>
      <BranchMapListView
        tab="service"
        branches={centres}
        selectedBranch={selectedCentre}
        closureNotice={closureNotice}
        onSelected={choose}
        onListSelected={chooseInList}
        viewMode={centreViewMode}
        ownPosition={ownPosition}
        listTitle={text('serviceCenterTitle')}
        isLoading={centresStatus === RequestStatus.requesting}
        onTryAgain={centresStatus === RequestStatus.completedWithFailure ? load : undefined}
        fault={centresFault}
        isChoice
        fromBooking
      />
    </div>
  );
}
