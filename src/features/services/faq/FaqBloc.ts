import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { FaqCategory } from '#data/models/faq.ts';
import type { CustomerServicesRepository } from '#features/services/CustomerServicesRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';

type FaqEvent = { type: 'LoadFaqCategoriesEvent' };

interface FaqState {
  readonly categories: readonly FaqCategory[];
  readonly requestStatus: RequestStatus;
  readonly message: string | null;
}

/** The questions that owners ask most. */
export class FaqBloc extends Bloc<FaqEvent, FaqState> {
  readonly #repository: CustomerServicesRepository;
  readonly #analytics: AnalyticsService;

  constructor(repository: CustomerServicesRepository, analytics: AnalyticsService) {
    super({ categories: [], requestStatus: RequestStatus.notRequested, message: null });
    this.#repository = repository;
    this.#analytics = analytics;
  }

  protected readonly on: Handlers<FaqEvent> = {
    LoadFaqCategoriesEvent: async () => {
      this.emit(this.copy({ requestStatus: RequestStatus.requesting }));
      const result = await this.#repository.fetchFaqCategories();
      this.#analytics.executeEvent('faqScreenViewed');
      this.emit(
        result.ok
          ? this.copy({ requestStatus: RequestStatus.completedWithSuccess, categories: result.value })
          : this.copy({ requestStatus: RequestStatus.completedWithFailure, message: result.failure.message }),
      );
    },
  };
}
