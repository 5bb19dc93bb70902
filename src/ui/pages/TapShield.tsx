import { useEffect, useState } from 'react';
import css from './TapShield.module.css';

/** As long as two taps may be apart to count as a double one. */
const doubleTap = 500;

/**
 * A page or step takes taps once it has appeared: the second of two quick ones was not meant for it.
 * Covers what it lies in for that long, whenever another view is shown there.
 */
export function TapShield({ shownView }: { shownView: number | undefined }) {
  const [settledView, settle] = useState(shownView);
  // Before the first one there was nothing to tap.
  if (settledView === undefined && shownView !== undefined) settle(shownView);
  useEffect(() => {
    const timer = setTimeout(() => settle(shownView), doubleTap);
    return () => clearTimeout(timer);
  }, [shownView]);
  return shownView !== settledView && <div className={css.shield} />;
}
