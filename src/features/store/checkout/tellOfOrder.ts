import { itemsOfLines } from '#blocks/basket/commerceItems.ts';
import type { CartLineItem, StoreOrder } from '#data/models/store.ts';
import { orderNumberText } from '#features/store/orders/useOrderTexts.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Leads from the checkout to the order of what was paid. Elsewhere the user is told of it. */
export function tellOfOrder(order: StoreOrder, lines: readonly CartLineItem[]): void {
  get(AnalyticsService).logeCommercePurchaseEvent({
    affiliation: order.payment_method ?? '',
    currency: order.currency ?? '',
    value: order.final_total,
    shipping: order.shipping,
    transaction_id: order.transaction_id ?? '',
    items: itemsOfLines(lines),
  });
  const navigation = get(NavigationService);
  if (navigation.currentPage?.path === '/order_summary_page') navigation.replaceRoute('/order_success_screen', order);
  else showToastMessage(`${text('orderPlacementDescription')}\n${orderNumberText(order)}`);
  // Below another page, a checkout has nothing left to pay.
  for (const page of navigation.state.pages) if (page.path === '/order_summary_page') navigation.closePage(page);
}
