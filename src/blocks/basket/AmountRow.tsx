/*
 * Lays out a label and its formatted amount. The bdi element keeps the amount's own reading
 * direction, so digits and currency aren't reordered in right-to-left text.
 */
import type { ReactNode } from 'react';
import css from './AmountRow.module.css';
import { type Amount, amountText } from './prices.ts';

interface AmountRowProps {
  label: ReactNode;
  amount: Amount;
  currency: string | null | undefined;
  isTotal?: boolean;
}

/** One line of a bill. */
export const AmountRow = ({ label, amount, currency, isTotal }: AmountRowProps) => (
  <p className={css.row} data-total={isTotal}>
    <span className={css.label}>{label}</span>
    <bdi className={css.amount}>{amountText(amount, currency)}</bdi>
  </p>
);
