/*
 * Shows a modal with five stars and a comment box, and sends what the user enters through a
 * FeedbackCubit. The cubit is made for one showing: the dialog reads the rating and the sending
 * state from it, and passes taps and typing back to it. A successful send closes the modal from a
 * listener, while the close button reports a cancel first. Both ways end the wait in
 * showBookingRating, which then looks at the cubit to tell them apart.
 */
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import type { BookingSuccessArgs } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { CommentsBox } from '#ui/controls/fields/CommentsBox.tsx';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { LoadingOverlay } from '#ui/controls/LoadingOverlay.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { useCloseModal, useModalTitleId } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import css from './BookingRatingDialog.module.css';
import { FeedbackCubit } from './FeedbackCubit.ts';

/** Asks how making a booking was. Ends when the user has sent his answer or closes the question. */
export async function showBookingRating(booking: BookingSuccessArgs): Promise<void> {
  const feedback = new FeedbackCubit(get(ServicesRepository), get(AnalyticsService), booking);
  const view = <BookingRatingDialog feedback={feedback} />;
  // Resolves once the modal is gone. It can't be dismissed from outside, so that leaving goes
  // through the close button, where the cancel is reported.
  await showAdaptiveModal(view, { dismissible: false, barrierOpacity: 0.85 });
  // isSent is still false after a cancel, so only an answer that has reached the backend is
  // thanked for. The state is read before the cubit is closed.
  if (feedback.state.isSent) showToastMessage(text('feedbackSentSuccessMessage'));
  feedback.close();
}

function BookingRatingDialog({ feedback }: { feedback: FeedbackCubit }) {
  const { text } = useTexts();
  const close = useCloseModal();
  const titleId = useModalTitleId();
  const { rating, isSending } = useHolder(feedback);
  // After a failed send isSent stays false: the dialog remains open with stars and comment, and
  // the user can submit again.
  useHolderListener(feedback, ({ isSent }) => isSent && close());
  const cancel = () => {
    feedback.reportCancel();
    close();
  };
  return (
    <div className="column16">
      <div className={css.close}>
        <CloseIconButton onTap={cancel} />
      </div>
      <h2 id={titleId} className={css.title}>
        {text('bookAServiceRatingExperienceTitle')}
      </h2>
      <Stars rating={rating} onRated={feedback.rate} />
      <CommentsBox label={text('addComments')} onChanged={feedback.comment} />
      <PrimaryButton label={text('submit')} enabled={rating > 0} onPressed={() => void feedback.send()} />
      {isSending && <LoadingOverlay />}
    </div>
  );
}

/**
 * With a rating of 3, stars 1 to 3 are dark and 4 and 5 are pale, but only star 3 counts as
 * pressed for assistive technology. With 0 all are pale and none is pressed.
 */
function Stars({ rating, onRated }: { rating: number; onRated: (stars: number) => void }) {
  return (
    <div className={css.stars}>
      {[1, 2, 3, 4, 5].map(star => (
        <PlainButton
          key={star}
          className={css.star}
          aria-label={`${star} / 5`}
          aria-pressed={star === rating}
          onTap={() => onRated(star)}
        >
          <Icon
            path="assets/images/icons/ic_star.svg"
            size={36}
            color={star > rating ? 'var(--pale-grey)' : 'var(--brand-dark)'}
          />
        </PlainButton>
      ))}
    </div>
  );
}
