import type { ReactNode } from 'react';
import css from './TwoPaneLayout.module.css';

/** Fills a page with sections: in one column that scrolls or, on a wide screen, in two that scroll by themselves. */
export const TwoPaneLayout = ({ first, second }: { first: ReactNode; second: ReactNode }) => (
  <div className={css.panes}>
    <div className={css.pane}>{first}</div>
    <div className={css.pane}>{second}</div>
  </div>
);
