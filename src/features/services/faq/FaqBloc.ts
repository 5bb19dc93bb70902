/*
 * Loads the categories of questions through the shared loading logic and reports the visit along
 * the way.
 */
import type { FaqCategory } from '#data/models/faq.ts';
import type { CustomerServicesRepository } from '#features/services/CustomerServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LoadingCubit } from '#frame/network/LoadingCubit.ts';

/** The questions that owners ask most. */
export class FaqBloc extends LoadingCubit<readonly FaqCategory[]> {
  constructor(repository: CustomerServicesRepository, analytics: AnalyticsService) {
    super(async () => {
      const result = await repository.fetchFaqCategories();
      // Sent after the answer has arrived and without looking at it, so a failed result counts
      // too, and each retry reports again.
      analytics.executeEvent('faqScreenViewed');
      return result;
    });
  }
}
