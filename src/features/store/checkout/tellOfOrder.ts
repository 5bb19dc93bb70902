import type { StoreOrder } from '#data/models/store.ts';
import { orderNumberText } from '#features/store/orders/useOrderTexts.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Leads from the checkout to the order, unless there is more to pay. Elsewhere the user is told of it. */
export function tellOfOrder(order: StoreOrder, hasMore: boolean): void {
  const navigation = get(NavigationService);
  const isDone = navigation.currentPage?.path === '/order_summary_page' && !hasMore;
  if (isDone) navigation.replaceRoute('/order_success_screen', order);
  else showToastMessage(`${text('orderPlacementDescription')}\n${orderNumberText(order)}`);
}
