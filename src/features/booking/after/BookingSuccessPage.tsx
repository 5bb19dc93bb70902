/*
 * Shows the confirmation of a booking and leads the user on from there. The route builds a
 * BookingSuccessBloc from the located services and the route's arguments, and starts it with
 * BookingSuccessShown. The view takes its fixed texts from the arguments and only the calendar
 * progress from the bloc. The primary button asks for a rating and then leaves to a place that
 * depends on where the booking began.
 */
import { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { calendarDay } from '#core/calendarDay.ts';
import { useHolder } from '#core/useHolder.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { BookingSuccessArgs } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { formatLongDay } from '#l10n/formatDateTime.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { StatusMessageCard } from '#ui/controls/cards/StatusMessageCard.tsx';
import { PhoneLinkText } from '#ui/controls/texts/PhoneLinkText.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { showBookingRating } from './BookingRatingDialog.tsx';
import { BookingSuccessBloc } from './BookingSuccessBloc.ts';
import css from './BookingSuccessPage.module.css';

/**
 * Despite its path this route serves online bookings too: isOnline in the arguments decides which
 * texts appear.
 */
export default page('/OfflineBookingServiceSuccess', {
  holders: (booking: BookingSuccessArgs) => {
    const collaborators = {
      booked: get(BookedServices),
      user: get(UserDataCubit),
      analytics: get(AnalyticsService),
    };
    return { success: new BookingSuccessBloc(collaborators, booking) };
  },
  start: ({ success }) => success.add({ type: 'BookingSuccessShown' }),
  view: BookingSuccessPage,
});

/** Confirms a booking, and asks how making it was. */
function BookingSuccessPage({ success, args: booking }: { success: BookingSuccessBloc; args: BookingSuccessArgs }) {
  const { text } = useTexts();
  const { isAddingToCalendar, addedToCalendar } = useHolder(success);
  // May be missing when the day can't be read. The line then holds just the word for "at" and the
  // time, instead of failing in formatLongDay.
  const day = calendarDay(booking.day);
  const when = `${day ? formatLongDay(day) : ''} ${text('commonAt')} ${booking.time}`;
  // The refresh isn't waited for, so the question appears at once. Leaving does wait, until the
  // rating was sent or closed; otherwise the page would change beneath the dialog.
  const finish = async () => {
    // A slow system of the dealer's may have told of the booking by now.
    void get(UserDataCubit).refreshSignedInUser();
    await showBookingRating(booking);
    leave(booking);
  };
  return (
    <BrandScaffold
      isLoading={isAddingToCalendar}
      scrollBody={
        <div className="column16">
          <StatusMessageCard
            title={`${text('bookingServiceConfirmedForMessage')}\n${when}`}
            message={booking.isOnline ? undefined : `${text('bookingConfirmationSentEmailMessage')} ${booking.email}`}
            description={booking.isOnline ? undefined : text('bookingContactCustomerMessage')}
          />
          {booking.reference && <BookingNumber reference={booking.reference} />}
          {booking.isOnline && <ChangeNote phone={booking.centrePhone} />}
        </div>
      }
      bottomPanel={
        <BottomActionPanel
          isVertical
          onPrimary={() => void finish()}
          secondaryText={text('addToCalendar')}
          onSecondary={booking.calendarAllowed ? () => success.add({ type: 'AddToCalendarRequested' }) : undefined}
          secondaryDisabled={addedToCalendar}
        />
      }
    />
  );
}

/**
 * Shown only when there is a reference. The bdi element keeps its characters in order within text
 * that runs from right to left.
 */
function BookingNumber({ reference }: { reference: string }) {
  const { text, upper } = useTexts();
  return (
    <RoundedBox padded className={css.number}>
      <h2>{upper(text('serviceBookingNo'))}</h2>
      <bdi className={css.reference}>{reference}</bdi>
    </RoundedBox>
  );
}

/**
 * Shown for online bookings only. The number is passed twice: once to appear within the sentence,
 * once as the target of the link.
 */
function ChangeNote({ phone }: { phone: string }) {
  const { text } = useTexts();
  return <PhoneLinkText text={text('bookServiceContactForChangeAppointment', phone)} number={phone} />;
}

/**
 * A new booking ends at home, as its steps are done with. A changed one was opened from the
 * vehicles, so the pages above that route are taken off instead.
 */
function leave({ fromBookingFlow }: BookingSuccessArgs): void {
  if (fromBookingFlow) get(NavigationService).goToRoute('/home');
  else get(NavigationService).popUntilRoute('/myVehicles');
}
