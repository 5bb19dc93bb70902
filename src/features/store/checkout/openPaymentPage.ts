import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { PaymentStatus } from '#frame/navigation/routeArgs.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** What came of a payment. Nobody knows when the page was taken from the user, say by the end of his session. */
export type PaymentOutcome = PaymentStatus | 'left' | undefined;

/** Has the user pay a basket on the page of the payment site. */
export async function openPaymentPage(url: string, cartId: string | null): Promise<PaymentOutcome> {
  const analytics = get(AnalyticsService);
  analytics.executeEvent('cartPaymentPageViewed');
  // In a browser, outside sites don't tell where they are: whoever has paid there leaves the page as if he had not.
  let isFollowed = false;
  const leave = ({ toBasket = false } = {}) => leavePayment(isFollowed ? 'left' : undefined, toBasket);
  const outcome = await get(NavigationService).pushRoute<PaymentOutcome>('/kvxWebView', {
    url,
    title: text('paymentTitle'),
    showCloseIcon: true,
    isPaymentPage: true,
    isLastAddress: () => {
      isFollowed = true;
      return false;
    },
    onBack: () => void leave(),
    onClose: () => void leave({ toBasket: true }),
  });
  if (outcome === 'failure') {
    analytics.executeEvent('cartPaymentCancel', { cart_id: cartId ?? '' });
    showToastMessage(text('errorPaymentMessage'));
  }
  return outcome;
}

async function leavePayment(outcome: PaymentOutcome, toBasket: boolean): Promise<void> {
  const question = { message: text('cancelPaymentMessage'), proceedText: text('yes'), cancelText: text('no') };
  if (!(await showConfirmationDialog(question))) return;
  get(AnalyticsService).executeEvent('cartPaymentPageClose');
  const navigation = get(NavigationService);
  navigation.popIfPossible(outcome);
  if (toBasket) navigation.popIfPossible();
}
