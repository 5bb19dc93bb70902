import { Children, type CSSProperties, type ReactNode } from 'react';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './TwoPaneLayout.module.css';

interface TwoPaneLayoutProps {
  first: ReactNode;
  second?: ReactNode;
  /** How the two share the width of a wide screen. */
  shares?: readonly [number, number];
}

/**
 * One column that scrolls on phones and portrait tablets; elsewhere two, each of which scrolls by itself.
 * Without a second one the first has all the space.
 */
export function TwoPaneLayout({ first, second, shares = [1, 1] }: TwoPaneLayoutProps) {
  const { isCompactLayout } = useLayout();
  return (
    <div className={isCompactLayout ? css.stacked : css.sideBySide}>
      <div className={css.pane} style={share(shares[0])}>
        {first}
      </div>
      {Children.toArray(second).length > 0 && (
        <div className={css.pane} style={share(shares[1])}>
          {second}
        </div>
      )}
    </div>
  );
}

const share = (part: number) => ({ '--share': part }) as CSSProperties;
