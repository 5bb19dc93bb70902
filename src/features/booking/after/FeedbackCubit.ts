/*
 * Holds the stars and the comment a user gives for booking, and sends them once asked to. The
 * dialog changes the state through rate and comment, calls send or reportCancel, and closes when
 * isSent turns true. Analytics events tell online and offline bookings apart.
 */
import { Cubit } from '#core/Cubit.ts';
import type { ServicesRepository } from '#features/booking/ServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { tellSendFailure } from '#ui/dialogs/tellSendFailure.ts';

interface FeedbackState {
  /** One to five stars; 0 while none is chosen. */
  readonly rating: number;
  readonly comment: string;
  readonly isSending: boolean;
  readonly isSent: boolean;
}

/**
 * The part of a booking that is needed here, so that whole route arguments can be passed in as
 * they are.
 */
interface RatedBooking {
  bookingId: number;
  isOnline: boolean;
}

/** What the user thinks of how he has booked. */
export class FeedbackCubit extends Cubit<FeedbackState> {
  readonly #services: ServicesRepository;
  readonly #analytics: AnalyticsService;
  readonly #booking: RatedBooking;

  constructor(services: ServicesRepository, analytics: AnalyticsService, booking: RatedBooking) {
    super({ rating: 0, comment: '', isSending: false, isSent: false });
    this.#services = services;
    this.#analytics = analytics;
    this.#booking = booking;
  }

  /**
   * These are arrow functions because the dialog passes them on as bare callbacks, where a method
   * would lose its this.
   */
  rate = (rating: number): void => this.emit(this.copy({ rating }));
  comment = (comment: string): void => this.emit(this.copy({ comment: comment.trim() }));

  async send(): Promise<void> {
    const { rating, comment } = this.state;
    // Reported before the request, so it counts attempts, including those that fail.
    this.#analytics.executeEvent('feedbackSubmitClick', { ...this.#feature, feedback_ratings: rating });
    this.emit(this.copy({ isSending: true }));
    const result = await this.#services.sendServiceRating(this.#booking.bookingId, rating, comment);
    if (!result.ok) tellSendFailure(result.failure);
    // Both flags change together: success closes the dialog, failure makes it usable again with
    // its content kept.
    this.emit(this.copy({ isSending: false, isSent: result.ok }));
  }

  reportCancel = (): void => this.#analytics.executeEvent('feedbackCancelClick', this.#feature);

  get #feature() {
    return { feedback_feature: this.#booking.isOnline ? 'Online Book A Service' : 'Offline Book A Service' };
  }
}
