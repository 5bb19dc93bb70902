/*
 * Loads the cart anew and then picks one of four outcomes: a toast on failure, a message for an
 * empty basket, a page in the compact layout, or else a dialog. The promise settles once that is
 * chosen, not when the basket is closed again.
 */
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { showOkDialog } from '#ui/dialogs/AppDialogs.tsx';
import { useCloseModal } from '#ui/dialogs/ModalLayer.tsx';
import { showAdaptiveModal } from '#ui/dialogs/modals.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { layoutOf } from '#ui/theme/layout.ts';
import { screenSize } from '#ui/theme/screen.ts';
import { BasketView } from './BasketView.tsx';

/** Shows the basket as it is now, on a page or, where there is room, in a dialog. */
export async function openBasket(): Promise<void> {
  const navigation = get(NavigationService);
  // Taken before the load, so that it stands for the place where the basket was asked for.
  const isStillHere = navigation.watchPlace();
  const result = await get(CartCubit).load();
  // A reply that comes after the user has moved on opens nothing and reports no failure either.
  if (!isStillHere()) return;
  if (!result.ok) showToastMessage(result.failure.message);
  else if (!result.value.line_items?.length) void showOkDialog(text('basketEmptyMessage'));
  else if (layoutOf(screenSize.state).isCompactLayout) void navigation.pushRoute('/cartList');
  else void showAdaptiveModal(<BasketDialog />, { holdsPage: true, dialogWidth: 800 });
}

function BasketDialog() {
  return <BasketView isDialog onClose={useCloseModal()} />;
}
