/** How the store sells in a country. Amounts are in hundredths of its currency. */
interface Market {
  currency: string;
  /** What a dirham is worth there, and to what prices are rounded. */
  rate: number;
  step: number;
  /** In per cent; prices include it. */
  vat: number;
}

const emirates: Market = { currency: 'AED', rate: 1, step: 1, vat: 5 };

const markets: Readonly<Record<number, Market>> = {
  1: emirates,
  2: { currency: 'SAR', rate: 1.02, step: 100, vat: 15 },
  3: { currency: 'QAR', rate: 0.99, step: 100, vat: 0 },
  4: { currency: 'KWD', rate: 0.084, step: 25, vat: 0 },
  5: { currency: 'BHD', rate: 0.103, step: 25, vat: 10 },
  6: { currency: 'OMR', rate: 0.105, step: 25, vat: 5 },
};

export const marketOf = (countryId: number): Market => markets[countryId] ?? emirates;

export function amountIn(countryId: number, dirhams: number): number {
  const { rate, step } = marketOf(countryId);
  return Math.max(step, Math.round((dirhams * 100 * rate) / step) * step);
}

/** Up to two kilograms, and for each one more. */
export const shippingIn = (countryId: number, weight: number): number =>
  amountIn(countryId, 25 + Math.max(0, Math.ceil(weight) - 2) * 4);

/** Such as "120.50". */
export const priceText = (hundredths: number): string => (hundredths / 100).toFixed(2);
