import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { PaymentStatus } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';

/** Has the user pay. Answers nothing when he leaves the page: then only the backend knows. */
export function openPaymentPage(url: string): Promise<PaymentStatus | undefined> {
  get(AnalyticsService).executeEvent('cartPaymentPageViewed');
  return get(NavigationService).pushRoute<PaymentStatus>('/kvxWebView', {
    url,
    title: text('paymentTitle'),
    showCloseIcon: true,
    isPaymentPage: true,
    onBack: () => void leave(),
    onClose: () => void leave({ toBasket: true }),
  });
}

async function leave({ toBasket = false } = {}): Promise<void> {
  const question = { message: text('cancelPaymentMessage'), cancelText: text('cancelEnglish') };
  if (!(await showConfirmationDialog(question))) return;
  get(AnalyticsService).executeEvent('cartPaymentPageClose');
  const navigation = get(NavigationService);
  navigation.popIfPossible();
  if (toBasket) navigation.popIfPossible();
}
