/*
 * Shows the basket's total in the bottom panel, followed by whatever the caller puts in. The tax
 * note joins the label only when the summary has one.
 */
import type { ReactNode } from 'react';
import type { CartSummary } from '#data/models/store.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { BottomActionPanel } from '#ui/frames/BrandScaffold.tsx';
import { AmountRow } from './AmountRow.tsx';
import css from './BasketTotalBar.module.css';

interface BasketTotalBarProps {
  /**
   * Null while there is no cart or it has no summary. The row still appears then, with amount and
   * currency undefined.
   */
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
          <AmountRow
            label={
              <>
                {text('total')} {summary?.vat_info && <bdi className={css.vat}>({summary.vat_info})</bdi>}
              </>
            }
            amount={summary?.final_price}
            currency={summary?.currency}
            isTotal
          />
          {children}
        </div>
      }
    />
  );
}
