import '#features/store/register.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { onComingBack } from '#frame/comingBack.ts';
import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { OrderRecorder } from './OrderRecorder.ts';

/** From now on an order that is still missing for a payment is found once its user is there again. */
export function startRecordingOrders(): void {
  const settle = () => void get(OrderRecorder).settle();
  const user = get(UserDataCubit);
  let userId = user.state.loggedInID;
  user.subscribe(({ loggedInID }) => {
    if (loggedInID === userId) return;
    userId = loggedInID;
    settle();
  });
  onComingBack(settle);
  // Whoever looks into his basket finds nothing there that he has ordered.
  get(CartCubit).subscribe(settle);
  settle();
}
