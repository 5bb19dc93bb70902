import '#features/store/register.ts';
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
  void recordOrder();
}

async function recordOrder(): Promise<void> {
  const result = await get(OrderRecorder).settle();
  if (result.ok && result.value) showToastMessage(text('orderPlacementDescription'));
}
