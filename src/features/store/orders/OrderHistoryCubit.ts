import { Cubit } from '#core/Cubit.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { StoreOrder } from '#data/models/store.ts';
import type { OrderRecorder } from '#features/store/checkout/OrderRecorder.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

export interface OrderHistoryState {
  /** The latest first. */
  readonly orders: readonly StoreOrder[];
  readonly status: RequestStatus;
  readonly message: string;
}

interface Collaborators {
  store: StoreRepository;
  recorder: OrderRecorder;
  analytics: AnalyticsService;
  /** The three letters of the app country, if it is known. */
  countryCode: () => string;
}

/** What the user has bought in the online store. */
export class OrderHistoryCubit extends Cubit<OrderHistoryState> {
  readonly #with: Collaborators;

  constructor(collaborators: Collaborators) {
    super({ orders: [], status: RequestStatus.notRequested, message: '' });
    this.#with = collaborators;
  }

  load = async (): Promise<void> => {
    const { store, recorder, analytics, countryCode } = this.#with;
    this.emit(this.copy({ status: RequestStatus.requesting }));
    // The order of the last payment may still be missing.
    const settled = await recorder.settle();
    if (!settled.ok) showToastMessage(settled.failure.message);
    const result = await store.loadOrders(countryCode());
    if (result.ok) analytics.executeEvent('orderHistoryScreenViewed');
    this.emit(
      result.ok
        ? this.copy({ status: RequestStatus.completedWithSuccess, orders: result.value })
        : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
    );
  };
}
