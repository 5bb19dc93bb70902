/*
 * Shows how a registration has ended and opens the app from there. The user's first car, together
 * with the claim passed in by the steps page, decides between a view of the added vehicle and a
 * message card. The button reads the user anew and chooses the next route by his cars and model.
 */
import { useEffect, useRef } from 'react';
import { AddedVehicle } from '#blocks/chassisCheck/AddedVehicle.tsx';
import { useHolder } from '#core/useHolder.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { openNextScreen } from '#frame/user/enterApp.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';

interface RegistrationResultPageProps {
  isExplorer: boolean;
  /** It belongs to somebody else so far. */
  isVehicleClaimed: boolean;
  /**
   * Matters just for the description beside a vehicle that is claimed.
   */
  hasCard: boolean;
}

/** Welcomes a new user and leads him into the app. */
export function RegistrationResultPage({ isExplorer, isVehicleClaimed, hasCard }: RegistrationResultPageProps) {
  const { text, upper, capital } = useTexts();
  const result = useRef<HTMLDivElement>(null);
  // Undefined when the user has no cars.
  const [vehicle] = useHolder(get(UserDataCubit), ({ user }) => user.cars);
  const isVehicleAdded = vehicle !== undefined && !isVehicleClaimed;
  // Focus works on the div because of its tabIndex of -1, which keeps it out of the tab order.
  useEffect(() => {
    // Has it read out.
    result.current?.focus();
    if (isVehicleAdded) get(AnalyticsService).executeEvent('registrationVehicleAddCarInfoScreen');
  }, [isVehicleAdded]);
  const title = text('vsmRegistrationCompleted');
  const message = text(isExplorer ? 'registerWithoutVehicleSuccessMessage' : 'successMessageWithDocument');
  // Shown in the message card alone, so the two texts for a vehicle appear when it is claimed.
  const next = !vehicle
    ? 'limitedUserAccessMessage'
    : hasCard
      ? 'temporarySuccesRegistrationMessage'
      : 'successMessageDescriptionValidUser';
  return (
    <BrandScaffold
      scrollBody={
        <div ref={result} tabIndex={-1}>
          {isVehicleAdded ? (
            <AddedVehicle vehicle={vehicle} title={upper(title)} />
          ) : (
            <StatusMessageCard title={capital(title)} message={message} description={text(next)} />
          )}
        </div>
      }
      bottomPanel={<BottomActionPanel onPrimary={enterApp} />}
    />
  );
}

function enterApp(): void {
  // Read on the press, not on rendering, so later changes to the user count.
  const { cars, model } = get(UserDataCubit).state.user;
  if (cars.length) {
    get(NavigationService).goToRoute('/home');
  } else if (model) {
    get(AnalyticsService).executeEvent('registrationHomeScreenViewed');
    get(NavigationService).goToRoute('/home', { showTutorial: true });
  } else {
    // With neither a car nor a model, the choice of the screen is left to openNextScreen.
    openNextScreen(null);
  }
}
