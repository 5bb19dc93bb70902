/*
 * Runs the page on which a vehicle is added, from the chassis number to the result. The button
 * asks the bloc for a check, and the outcomes it emits drive the rest: an accepted number is added
 * at once, a questioned one after the user agrees, and a failure shows a toast. An added vehicle
 * is kept in the page's own state, which swaps the form for the result. The origin passed as the
 * page's argument decides the analytics, the way out and the reminder offer.
 */
import { useState } from 'react';
import { type AddCarBloc, newAddCar } from '#blocks/chassisCheck/AddCarBloc.ts';
import { askAboutChassisNumber } from '#blocks/chassisCheck/askAboutChassisNumber.ts';
import { ChassisNumberStep } from '#blocks/chassisCheck/ChassisNumberStep.tsx';
import { planExpiryReminderOffer } from '#blocks/chassisCheck/offerExpiryReminders.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { AddCarType, RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import type { VinLookupFailure } from '#frame/network/failures.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import css from './AddVehiclePage.module.css';
import { AddVehicleResult } from './AddVehicleResult.tsx';

export default page('/addCar', {
  holders: () => ({ addCar: newAddCar() }),
  // An origin left undefined, like the restricted menu, falls into the second branch and is
  // reported as coming from home. Only noCar skips both events, because its caller has already
  // sent one.
  start: (_, origin) => {
    const analytics = get(AnalyticsService);
    // At start and after signing in, whoever leads here reports it.
    if (origin === AddCarType.myVehicle) analytics.executeEvent('myVehicleAddVehicleScreenViewed');
    else if (origin !== AddCarType.noCar) analytics.executeEvent('homeAddVehicleScreenViewed');
    analytics.executeEvent('addVehicleChassisNumberScreen');
  },
  view: AddVehiclePage,
});

interface AddVehiclePageProps {
  addCar: AddCarBloc;
  /**
   * Undefined when the page is opened without an argument; the view then takes it as home.
   */
  args: AddCarType | undefined;
}

/** Asks for a vehicle's chassis number and card, then tells what has come of it. */
function AddVehiclePage({ addCar, args: origin = AddCarType.home }: AddVehiclePageProps) {
  const { text } = useTexts();
  const { status } = useHolder(addCar);
  const [added, setAdded] = useState<UserVehicle | null>(null);
  useHolderListener(addCar, ({ outcome }) => {
    // The check only approves the number. This second event is what adds the vehicle, and its
    // result comes back here as another outcome.
    if (outcome?.type === 'accepted') addCar.add({ type: 'AddVehicleEvent' });
    if (outcome?.type === 'questioned') void claim(addCar, outcome.refusal);
    if (outcome?.type === 'failed') showToastMessage(outcome.message);
    if (outcome?.type === 'added') {
      // Offered for the home origin alone, and before the result replaces the form.
      if (origin === AddCarType.home) planExpiryReminderOffer(outcome.vehicle);
      setAdded(outcome.vehicle);
    }
  });

  // Stands after all the hooks, since React needs the same hooks to run on each render.
  if (added) return <AddVehicleResult vehicle={added} origin={origin} />;
  const check = () => addCar.add({ type: 'CheckVehicleEvent', isCardNeeded: true });
  return (
    <BrandScaffold
      title={text('addVehicle')}
      {...wayOut(origin)}
      isLoading={status === RequestStatus.requesting}
      scrollBody={
        <>
          {origin === AddCarType.restrictedMenu && (
            <p className={css.description}>
              {text('registrationVinDescription')}
              <strong>{text('vehicleRegistrationCard')}</strong>
            </p>
          )}
          <ChassisNumberStep addCar={addCar} onCardComplete={reportCard} />
        </>
      }
      bottomPanel={<BottomActionPanel primaryText={text('btnNext')} onPrimary={check} />}
    />
  );
}

/** Somebody who was led here at start has no page to go back to, but may look around first. */
const wayOut = (origin: AddCarType) =>
  origin === AddCarType.noCar
    ? { showCloseButton: true, onClose: () => get(NavigationService).goToRoute('/home') }
    : { showBackButton: true };

const reportCard = () =>
  get(AnalyticsService).executeEvent('addVehicleCardUploaded', { front_uploaded: 'True', back_uploaded: 'True' });

/**
 * Settles a refusal that the user may overrule. Declining ends it with nothing added, and the form
 * stays as it was. Agreeing reports the number and then adds the same event that an accepted check
 * leads to.
 */
async function claim(addCar: AddCarBloc, refusal: VinLookupFailure): Promise<void> {
  if (!(await askAboutChassisNumber(refusal))) return;
  get(AnalyticsService).executeEvent('addVehicleProceedAfterDuplicateChassis', {
    chassis_status: 'duplicate',
    chassis_no: addCar.state.vin,
  });
  addCar.add({ type: 'AddVehicleEvent' });
}
