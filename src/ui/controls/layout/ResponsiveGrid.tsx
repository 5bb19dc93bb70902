import { Children, type CSSProperties, type ReactNode } from 'react';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './ResponsiveGrid.module.css';

interface ResponsiveGridProps {
  /** One child an item. */
  children: ReactNode;
  columns: number;
  /** Between items, in design units. */
  spacing?: number;
}

/** A list on phones and portrait tablets, and columns elsewhere. */
export function ResponsiveGrid({ children, columns, spacing = 16 }: ResponsiveGridProps) {
  const { isCompactLayout } = useLayout();
  const sizes = { '--columns': isCompactLayout ? 1 : columns, '--spacing': spacing } as CSSProperties;
  return (
    <ul className={css.grid} style={sizes}>
      {Children.map(children, item => item && <li>{item}</li>)}
    </ul>
  );
}
