/*
 * Checks which country the app ends up in when the basket may belong to another. Plain objects
 * take the place of the cart and location cubits, while navigation, modals and the message strip
 * are real. Each row sets the basket's country, answers the question if one appears, and compares
 * the final country, the calls to clear and the message.
 */
import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { CartCubit } from '#frame/cart/CartCubit.ts';
import { CountryDataCubit } from '#frame/location/CountryDataCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { keepBasketCountry } from './keepBasketCountry.ts';

const clear = vi.fn();
const basket = { state: { countryId: null as number | null }, clear };
/**
 * Refers to itself when the country is set, so that a row can read afterwards where the app ended.
 */
const location = {
  effectiveAppCountry: { id: 2 },
  setCurrentAppSelectedLocation: async (country: { id: number }) => {
    location.effectiveAppCountry = country;
  },
};
registerSingle(NavigationService, () => new NavigationService());
registerSingle(CartCubit, () => basket as never);
registerSingle(LocationDataCubit, () => location as never);
registerSingle(CountryDataCubit, () => ({ findCountryById: (id: number) => ({ id }) }) as never);

// Columns: the basket's country, the answer (null where no question may appear), whether clearing
// succeeds, and the country at the end. The device is in country 2 each time.
test.each([
  ['an empty basket', null, null, true, 2],
  ['a basket of this country', 2, null, true, 2],
  ['a basket that the user gives up', 1, true, true, 2],
  ['a basket that he keeps', 1, false, true, 1],
  ['a basket that could not be cleared', 1, true, false, 1],
])(
  'found in another country with %s, the app works where the basket can',
  async (_, ofBasket, answer, clears, ends) => {
    vi.clearAllMocks();
    messageStrip.hide();
    basket.state = { countryId: ofBasket };
    location.effectiveAppCountry = { id: 2 };
    clear.mockResolvedValue(clears ? success({}) : failure({ message: 'Not now' }));

    // Called twice at once: the second call must return at the isAsking flag, or two questions
    // would open. Waiting for both also lets the flag fall back before the next row.
    const settled = Promise.all([keepBasketCountry(), keepBasketCountry()]);
    const questions = modals.state.filter(({ isClosing }) => !isClosing);
    expect(questions).toHaveLength(answer === null ? 0 : 1);
    for (const { id } of questions) modals.answer(id, answer);
    await settled;
    expect([location.effectiveAppCountry.id, clear.mock.calls.length]).toEqual([ends, answer ? 1 : 0]);
    expect(messageStrip.state).toBe(clears ? null : 'Not now');
  },
);
