/*
 * Lets the user pick another day, time or advisor for a service that is already booked. The route
 * creates an EditBookingBloc with its own AppointmentCubit, and starts by reporting the view and
 * requesting the days. Fields for advisor and time work directly on the cubit, while the comment,
 * the retry and the submit go to the bloc as events. The page listens to both: to the cubit for
 * messages, to the bloc for the moment at which it has to close.
 */
import { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { BookingSummaryCard } from '#blocks/appointments/BookingSummaryCard.tsx';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { AdvisorField } from '#features/booking/appointment/AdvisorField.tsx';
import { AppointmentCubit } from '#features/booking/appointment/AppointmentCubit.ts';
import { AppointmentDateTimeField } from '#features/booking/appointment/AppointmentDateTimeField.tsx';
import { AvailabilityNote } from '#features/booking/appointment/AvailabilityNote.tsx';
import { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import type { EditBookingArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import { CommentsBox } from '#ui/controls/fields/CommentsBox.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { TitleDescriptionTile } from '#ui/controls/rows/TitleDescriptionTile.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { EditBookingBloc } from './EditBookingBloc.ts';

export default page('/myVehicles/edit_booking_service_page', {
  holders: (booked: EditBookingArgs) => {
    const backend = {
      services: get(ServicesRepository),
      booked: get(BookedServices),
      analytics: get(AnalyticsService),
    };
    // The cubit is new for each opening of the page, so no choice is left over from another
    // booking. The bloc closes it along with itself.
    return { editing: new EditBookingBloc(backend, new AppointmentCubit(get(ServicesRepository)), booked) };
  },
  start: ({ editing }) => {
    get(AnalyticsService).executeEvent('editBookingServiceScreenViewed');
    // The bloc's constructor has already set the booked advisor, so this first request asks for
    // that person's days.
    editing.add({ type: 'EditBookingDatesRequested' });
  },
  view: EditBookingPage,
});

interface EditBookingPageProps {
  editing: EditBookingBloc;
  args: EditBookingArgs;
}

/** Lets the user come at another time, or to another advisor. */
function EditBookingPage({ editing, args }: EditBookingPageProps) {
  const { text, capital } = useTexts();
  // Sending and loading are kept in two different holders, so both are read, and either one is
  // enough to show the page as busy.
  const isSending = useHolder(editing, state => state.isSending);
  const isLoadingDays = useHolder(editing.appointment, state => state.isLoadingDays);
  const close = useClosePage();
  // Messages come from loading days, times and advisors, for instance when there are no free
  // slots. Failures of the change itself are told by awaitBooking instead.
  useHolderListener(editing.appointment, ({ message }) => showToastMessage(message ?? ''));
  // Comes only after a successful change, once the confirmation has been opened or, if the user
  // had gone elsewhere, a toast has told him.
  useHolderListener(editing, ({ isChanged }) => isChanged && close());
  return (
    <BrandScaffold
      title={text('editBooking')}
      showBackButton
      isLoading={isSending || isLoadingDays}
      scrollBody={
        <div className="column32">
          <TitledCard>
            <TitleDescriptionTile
              icon="assets/images/menu_about.svg"
              title={capital(text('referenceNo'))}
              description={args.appointment.reference_number}
            />
            <DividerLine />
            <BookingSummaryCard appointment={args.appointment} servicesLines={10} />
          </TitledCard>
          <NewDetails editing={editing} />
        </div>
      }
      bottomPanel={
        <BottomActionPanel
          primaryText={text('submit')}
          onPrimary={() => editing.add({ type: 'EditBookingSubmitted' })}
        />
      }
    />
  );
}

function NewDetails({ editing }: { editing: EditBookingBloc }) {
  const { text } = useTexts();
  // Counts as true while days are loading, so that the failure note doesn't flash up before the
  // first answer or during another try. It appears when loading has ended and the list is still
  // empty.
  const hasDays = useHolder(editing.appointment, ({ days, isLoadingDays }) => isLoadingDays || days.length > 0);
  return (
    <TitledSection title={text('enterNewDetails')} upperCaseTitle>
      <AdvisorField appointment={editing.appointment} />
      {hasDays ? (
        <>
          <AppointmentDateTimeField appointment={editing.appointment} />
          <AvailabilityNote />
        </>
      ) : (
        <LoadFailure
          message={text('noBookingSlotsAvailable')}
          onTryAgain={() => editing.add({ type: 'EditBookingDatesRequested' })}
        />
      )}
      <CommentsBox
        label={text('bookAServiceAdditionalInformationPlaceHolder')}
        onChanged={comment => editing.add({ type: 'EditBookingCommentChanged', comment })}
      />
    </TitledSection>
  );
}
