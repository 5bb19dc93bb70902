/*
 * Shows what came of adding a vehicle and offers the way on. A vehicle with an owner gets its
 * summary, and one without gets the notice that the claim is being looked into. When first shown,
 * it moves the focus to the result and reports the registration. The button hands origin and
 * vehicle to leaveAddVehicle, which picks the next screen.
 */
import { useEffect, useRef } from 'react';
import { AddedVehicle } from '#blocks/chassisCheck/AddedVehicle.tsx';
import { registrationParameters } from '#blocks/chassisCheck/registrationParameters.ts';
import type { AddCarType } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import css from './AddVehicleResult.module.css';
import { leaveAddVehicle } from './leaveAddVehicle.ts';

interface AddVehicleResultProps {
  vehicle: UserVehicle;
  origin: AddCarType;
}

/** Shows the new vehicle, or says that somebody has to look into whose it is. */
export function AddVehicleResult({ vehicle, origin }: AddVehicleResultProps) {
  const { text } = useTexts();
  // Points at the div that takes the focus. A div can be focused from code only because of its
  // tabIndex, and -1 keeps it out of the tab order.
  const result = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a vehicle is added once
  useEffect(() => {
    // Has it read out.
    result.current?.focus();
    // Sent for a vehicle without an owner as well, since the effect does not look at the
    // ownership.
    get(AnalyticsService).executeEvent('vehicleRegistrationSuccess', registrationParameters(vehicle));
    get(AnalyticsService).executeEvent('vehicleAddCarInfoScreen');
  }, []);
  return (
    <BrandScaffold
      scrollBody={
        <div ref={result} className={css.result} tabIndex={-1}>
          {vehicle.owner ? (
            <AddedVehicle title={text('msgVehicleAdded')} vehicle={vehicle} />
          ) : (
            <StatusMessageCard
              icon="assets/images/time_picker_icon.svg"
              title={text('claimInProgress')}
              message={text('addedCarOwnedByOtherUser')}
            />
          )}
        </div>
      }
      bottomPanel={<BottomActionPanel onPrimary={() => leaveAddVehicle(origin, vehicle)} />}
    />
  );
}
