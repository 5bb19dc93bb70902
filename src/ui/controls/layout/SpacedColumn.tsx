import type { ReactNode } from 'react';
import css from './SpacedColumn.module.css';

/** A form's fields one below the other, with room after the last one on larger screens. */
export const SpacedColumn = ({ children }: { children: ReactNode }) => <div className={css.column}>{children}</div>;
