import '#features/store/register.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { text } from '#l10n/texts.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { OrderRecorder } from './OrderRecorder.ts';

/** From now on an order that is still missing for a payment is made once its user is there again. */
export function startRecordingOrders(): void {
  const user = get(UserDataCubit);
  let lastId = user.state.loggedInID;
  user.subscribe(({ loggedInID }) => {
    if (loggedInID !== lastId) void recordOrder();
    lastId = loggedInID;
  });
  document.addEventListener('visibilitychange', () => document.hidden || void recordOrder());
  window.addEventListener('online', () => void recordOrder());
  // Whoever looks into his basket finds nothing there that he has ordered.
  get(CartCubit).subscribe(() => void recordOrder());
  void recordOrder();
}

async function recordOrder(): Promise<void> {
  const recorder = get(OrderRecorder);
  if (recorder.isBusy) return;
  const result = await recorder.settle();
  if (!result.ok) showToastMessage(result.failure.isFinal ? result.failure.message : '');
  else if (result.value) showToastMessage(text('orderPlacementDescription'));
}
