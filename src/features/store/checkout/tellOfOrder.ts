import type { StoreOrder } from '#data/models/store.ts';
import { orderNumberText } from '#features/store/orders/useOrderTexts.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Leads from the checkout to the order, unless there is more to pay. Elsewhere the user is told of it. */
export function tellOfOrder(order: StoreOrder, hasMore: boolean): void {
  const navigation = get(NavigationService);
  const checkout = hasMore ? undefined : navigation.state.pages.find(({ path }) => path === '/order_summary_page');
  if (checkout && checkout === navigation.currentPage) {
    navigation.replaceRoute('/order_success_screen', order);
    return;
  }
  showToastMessage(`${text('orderPlacementDescription')}\n${orderNumberText(order)}`);
  // Below another page, it has nothing left to pay.
  if (checkout) navigation.closePage(checkout);
}
