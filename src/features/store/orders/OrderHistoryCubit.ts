import type { StoreOrder } from '#data/models/store.ts';
import type { OrderRecorder } from '#features/store/checkout/OrderRecorder.ts';
import type { StoreRepository } from '#features/store/StoreRepository.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { LoadingCubit } from '#frame/network/LoadingCubit.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

interface Collaborators {
  store: StoreRepository;
  recorder: OrderRecorder;
  analytics: AnalyticsService;
}

/** What the user has bought in the online store, the latest first. */
export class OrderHistoryCubit extends LoadingCubit<readonly StoreOrder[]> {
  constructor({ store, recorder, analytics }: Collaborators) {
    super(async () => {
      // The order of the last payment may still be missing.
      const settled = await recorder.settle();
      if (!settled.ok) showToastMessage(settled.failure.message);
      const result = await store.loadOrders();
      if (result.ok) analytics.executeEvent('orderHistoryScreenViewed');
      return result;
    });
  }
}
