import type { ReactNode } from 'react';
import css from './MaxWidthBox.module.css';

interface MaxWidthBoxProps {
  children: ReactNode;
  /** In design units on phones and in pixels elsewhere. */
  maxWidth?: number;
}

/** Keeps forms and buttons from growing as wide as a tablet. */
export const MaxWidthBox = ({ children, maxWidth = 600 }: MaxWidthBoxProps) => (
  <div className={css.box} style={{ maxInlineSize: `calc(${maxWidth} * var(--rw))` }}>
    {children}
  </div>
);
