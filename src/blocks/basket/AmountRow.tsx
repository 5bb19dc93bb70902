import type { ReactNode } from 'react';
import css from './AmountRow.module.css';
import { storeAmountText } from './prices.ts';

interface AmountRowProps {
  label: ReactNode;
  amount: number;
  currency: string | null | undefined;
  isTotal?: boolean;
}

/** One line of a bill. */
export const AmountRow = ({ label, amount, currency, isTotal }: AmountRowProps) => (
  <p className={css.row} data-total={isTotal}>
    <span className={css.label}>{label}</span>
    <bdi className={css.amount}>{storeAmountText(amount, 2, currency).trim()}</bdi>
  </p>
);
