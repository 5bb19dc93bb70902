/*
 * Lets the user attach a registration card to a vehicle he already has and send it. The vehicle
 * comes as the page's argument, while photos, error and status live in the upload bloc. Choosing
 * photos and submitting both go to the bloc as events, and its state comes back to draw the form.
 * The page closes itself once the upload has succeeded.
 */
import { UploadRegistrationCardScreen } from '#blocks/chassisCheck/UploadRegistrationCardScreen.tsx';
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { UserVehicle } from '#data/models/vehicle.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { RegistrationCardUploadBloc } from './RegistrationCardUploadBloc.ts';

export default page('/uploadDocumentPage', {
  // The bloc gets its collaborators here rather than looking them up itself, and is told the
  // vehicle only on submitting.
  holders: () => ({
    upload: new RegistrationCardUploadBloc({
      vehicles: get(MyVehiclesRepository),
      user: get(UserDataCubit),
    }),
  }),
  start: () => get(AnalyticsService).executeEvent('homeUploadDocumentScreenViewed'),
  view: UploadDocumentPage,
});

/** Lets a user prove that a vehicle is his. */
function UploadDocumentPage({ upload, args: vehicle }: { upload: RegistrationCardUploadBloc; args: UserVehicle }) {
  const { text } = useTexts();
  const { card, cardError, status } = useHolder(upload);
  const closePage = useClosePage();
  useHolderListener(upload, state => {
    // Only success closes the page. After a failure it stays open with the photos still chosen.
    if (state.status === RequestStatus.completedWithSuccess) closePage();
  });
  // Sends no photos along, as the bloc already holds them from the selection events. It also
  // refuses an incomplete card, so the button needs no check of its own.
  const submit = () => upload.add({ type: 'UploadRegistrationCardEvent', vehicleId: vehicle.id });
  return (
    <BrandScaffold
      title={text('uploadDocumentTitle')}
      showBackButton
      isLoading={status === RequestStatus.requesting}
      bodyMaxWidth={400}
      scrollBody={
        <UploadRegistrationCardScreen
          title={text('vehicleOwnershipVerification')}
          reason={text('UnverifiedCarInfoText')}
          card={card}
          errorText={cardError}
          onChanged={changed => upload.add({ type: 'CardSelectedEvent', card: changed })}
        />
      }
      bottomPanel={<BottomActionPanel primaryText={text('submit')} onPrimary={submit} />}
    />
  );
}
