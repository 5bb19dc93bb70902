/*
 * Ends quick registration by showing the first car in the user's profile under the title, or a
 * plain message card if the profile has none. The primary button loads the home sections and only
 * then moves on to the home page, asking for the tutorial there.
 */
import { useState } from 'react';
import { AddedVehicle } from '#blocks/chassisCheck/AddedVehicle.tsx';
import { useHolder } from '#core/useHolder.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';

export default page('/quick_registration_success', { view: QuickRegistrationSuccessPage });

/** Shows a new user the vehicle for which he was invited, and leads him home. */
function QuickRegistrationSuccessPage() {
  const { text, upper } = useTexts();
  // An empty list makes this undefined, and that selects the card without a vehicle below.
  const [vehicle] = useHolder(get(UserDataCubit), ({ user }) => user.cars);
  const [isLeaving, setLeaving] = useState(false);
  const title = text('vsmRegistrationCompleted');
  const goHome = async () => {
    // Keeps the scaffold in its loading state while the sections are awaited, since navigation
    // waits for them.
    setLeaving(true);
    await get(HomeSectionsCubit).load();
    get(NavigationService).goToRoute('/home', { showTutorial: true });
  };
  return (
    <BrandScaffold
      isLoading={isLeaving}
      scrollBody={
        vehicle ? <AddedVehicle title={upper(title)} vehicle={vehicle} /> : <StatusMessageCard title={title} />
      }
      bottomPanel={<BottomActionPanel onPrimary={goHome} />}
    />
  );
}
