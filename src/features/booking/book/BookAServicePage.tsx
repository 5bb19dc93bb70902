/*
 * Registers the booking page under its route and draws the frame its four steps share: title, back
 * and close controls, step indicator, loader and bottom button. The holders factory builds one
 * BookAServiceBloc, and the step on show receives it as its prop, sends events into it and redraws
 * from its state. Day, time slot and advisor live in a separate appointment cubit, reached through
 * booking.appointment. The page listens to both for messages and closes itself once the bloc
 * reports the booking as made.
 */
import { AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { MapListToggleButton } from '#blocks/branchMap/MapListToggleButton.tsx';
import { AttachmentRepository } from '#blocks/photos/attachments/AttachmentRepository.ts';
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { AppointmentCubit } from '#features/booking/appointment/AppointmentCubit.ts';
import { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { StepIndicatorPage } from '#ui/controls/steps/StepIndicatorPage.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { useLeaveForm } from '#ui/pages/useLeaveForm.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { BookAServiceBloc } from './BookAServiceBloc.ts';
import { BookingDetailsStep } from './BookingDetailsStep.tsx';
import { BookingSummaryStep } from './BookingSummaryStep.tsx';
import { ServiceCentreStep } from './ServiceCentreStep.tsx';
import { ServiceRepairStep } from './ServiceRepairStep.tsx';

export default page('/home/bookService', {
  holders: () => {
    const backend = {
      services: get(ServicesRepository),
      booked: get(BookedServices),
      locator: get(LocatorRepository),
      addresses: get(AddressRepository),
      attachments: get(AttachmentRepository),
      analytics: get(AnalyticsService),
    };
    // The car is read once, while the holders are made. Nothing here follows a later change of
    // currentCar; the second step changes the booking's vehicle by an event instead.
    const vehicle = get(UserDataCubit).state.user.currentCar;
    const appointment = new AppointmentCubit(backend.services);
    return { booking: new BookAServiceBloc(backend, appointment, vehicle) };
  },
  start: ({ booking }, centre) => {
    // Opened with a centre, the page begins with that centre selected and sends no view event from
    // here; opened without one, it sends only the view event.
    if (centre) booking.add({ type: 'SelectServiceCentre', centre });
    else get(AnalyticsService).executeEvent('homeBookAServiceScreenViewed');
  },
  view: BookAServicePage,
});

/**
 * The bloc's stepIndex points into this array, so moving an entry changes which screen an index
 * shows. Index 0 must stay the choice of centre: the map toggle appears there, and the summary's
 * centre card jumps back to it.
 */
const steps = [
  { title: 'bookAServiceStepChooseCenterTitle', Content: ServiceCentreStep },
  { title: 'serviceRepair', Content: ServiceRepairStep },
  { title: 'bookAServiceStepBookingDetailsTitle', Content: BookingDetailsStep },
  { title: 'summary', Content: BookingSummaryStep },
] as const;
/**
 * Four entries make this 3, the index at which the button reads as submit; at 0 to 2 it reads as
 * next. The summary must therefore stay last.
 */
const summary = steps.length - 1;

/** Leads through a booking in four steps. */
function BookAServicePage({ booking }: { booking: BookAServiceBloc }) {
  const { text, upper } = useTexts();
  const { isCompactLayout } = useLayout();
  const { stepIndex, runningRequests, selectedCentre, centreViewMode } = useHolder(booking);
  const isLoadingDays = useHolder(booking.appointment, state => state.isLoadingDays);
  // The steps name the user as his profile says, which he may correct meanwhile.
  useHolder(get(UserDataCubit));
  const close = useClosePage();
  useHolderListener(booking.appointment, ({ message }) => showToastMessage(message ?? ''));
  useHolderListener(booking, ({ message, isBooked }) => {
    showToastMessage(message ?? '');
    if (isBooked) close();
  });

  // An index outside the array, such as 4, falls back to the first step. Each step is a different
  // component, so React discards the old one on a change, and whatever must outlast it belongs in
  // the bloc.
  const { Content } = steps[stepIndex] ?? steps[0];
  // The services come with the second step, before which there is little to lose.
  const leave = useLeaveForm(() => booking.state.serviceEntries.length > 0);
  const showStep = (step: number) => booking.add({ type: 'ChangeBookingStep', stepIndex: step });
  // Back goes from step 2 to step 1, but from step 0 it leaves the form. The button sends the same
  // event on each step and leaves its meaning to the bloc; without a selected centre there is no
  // button.
  return (
    <BrandScaffold
      title={text('bookAServiceTitle')}
      showBackButton
      onBack={stepIndex ? () => showStep(stepIndex - 1) : leave}
      trailing={
        stepIndex === 0 && isCompactLayout ? (
          <MapListToggleButton viewMode={centreViewMode} onToggled={() => booking.add({ type: 'ToggleCentreView' })} />
        ) : (
          <CloseIconButton onTap={leave} />
        )
      }
      isLoading={runningRequests > 0 || isLoadingDays}
      uncappedBody
      body={
        <StepIndicatorPage
          steps={steps.map(({ title }) => ({ title: upper(text(title)) }))}
          currentStep={stepIndex}
          onStepTapped={showStep}
        >
          <Content booking={booking} />
        </StepIndicatorPage>
      }
      bottomPanel={
        selectedCentre && (
          <BottomActionPanel
            primaryText={text(stepIndex === summary ? 'submit' : 'btnNext')}
            onPrimary={() => booking.add({ type: 'BookingStepSubmitted' })}
          />
        )
      }
    />
  );
}
