/*
 * Lays out the costs of an order: subtotal, shipping where given, a line, then the total. Nothing
 * is added up here, so the caller answers for the total fitting the rows above it.
 */
import { AmountRow } from '#blocks/basket/AmountRow.tsx';
import type { Amount } from '#blocks/basket/prices.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';

interface PaymentSummaryCardProps {
  currency: string | null | undefined;
  subtotal: Amount;
  /** Left out where nothing is shipped. */
  shipping?: Amount;
  total: Amount;
}

/** What an order costs. */
export function PaymentSummaryCard({ currency, subtotal, shipping, total }: PaymentSummaryCardProps) {
  // Only undefined leaves the shipping row out; an amount of 0 still gets one.
  const { text } = useTexts();
  return (
    <TitledCard title={text('paymentSummary')}>
      <AmountRow label={text('subtotalTitle')} amount={subtotal} currency={currency} />
      {shipping !== undefined && <AmountRow label={text('shippingFee')} amount={shipping} currency={currency} />}
      <DividerLine />
      <AmountRow label={text('total')} amount={total} currency={currency} isTotal />
    </TitledCard>
  );
}
