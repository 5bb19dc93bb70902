import type { CountryConfig } from '#data/models/country.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { get } from '#frame/locator.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/**
 * Answers whether the app can work in a country. A basket that was filled in another one has to go first, which is the
 * user's decision.
 */
export async function leaveBasketBehind(
  { id }: Pick<CountryConfig, 'id'>,
  question = text('changeLocationCartMessage'),
): Promise<boolean> {
  const basket = get(CartCubit);
  const { countryId } = basket.state;
  if (countryId === null || countryId === id) return true;
  if (!(await showConfirmationDialog({ message: question }))) return false;
  const cleared = await basket.clear();
  if (!cleared.ok) showToastMessage(cleared.failure.message);
  return cleared.ok;
}
