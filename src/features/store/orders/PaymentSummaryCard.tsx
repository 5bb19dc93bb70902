import { storeAmountText } from '#blocks/basket/prices.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { TitledCard } from '#ui/controls/cards/TitledCard.tsx';
import css from './PaymentSummaryCard.module.css';

interface PaymentSummaryCardProps {
  currency: string | null | undefined;
  subtotal: number;
  /** Null where nothing is shipped. */
  shipping: number | null;
  total: number;
}

/** What an order costs. */
export function PaymentSummaryCard({ currency, subtotal, shipping, total }: PaymentSummaryCardProps) {
  const { text } = useTexts();
  const amount = (value: number) => <bdi className={css.amount}>{storeAmountText(value, 2, currency).trim()}</bdi>;
  return (
    <TitledCard title={text('paymentSummary')}>
      <p className={css.row}>
        {text('subtotalTitle')} {amount(subtotal)}
      </p>
      {shipping !== null && (
        <p className={css.row}>
          {text('shippingFee')} {amount(shipping)}
        </p>
      )}
      <DividerLine />
      <p className={css.total}>
        {text('total')} {amount(total)}
      </p>
    </TitledCard>
  );
}
