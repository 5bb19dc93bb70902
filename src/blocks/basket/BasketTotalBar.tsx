import type { ReactNode } from 'react';
import type { CartSummary } from '#data/models/store.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BottomActionPanel } from '#ui/frames/BrandScaffold.tsx';
import css from './BasketTotalBar.module.css';
import { storeAmountText } from './prices.ts';

interface BasketTotalBarProps {
  summary: CartSummary | null;
  /** What can be done with the basket. */
  children?: ReactNode;
}

export function BasketTotalBar({ summary, children }: BasketTotalBarProps) {
  const { text } = useTexts();
  return (
    <BottomActionPanel
      content={
        <div className={css.bar}>
          <p className={css.total}>
            <span>
              {text('total')} {summary?.vat_info && <bdi className={css.vat}>({summary.vat_info})</bdi>}
            </span>
            <bdi className={css.amount}>{storeAmountText(Number(summary?.final_price), 2, summary?.currency)}</bdi>
          </p>
          {children}
        </div>
      }
    />
  );
}
