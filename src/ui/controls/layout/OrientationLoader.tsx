import { type ReactNode, useEffect, useState } from 'react';
import { Spinner } from '#ui/controls/Spinner.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './OrientationLoader.module.css';

/** Shows one view upright and another lengthwise. A turned screen comes to rest before the new one appears. */
export function OrientationLoader({ portrait, landscape }: { portrait: ReactNode; landscape: ReactNode }) {
  const { isPortrait } = useLayout();
  const [settled, setSettled] = useState<boolean | null>(null);
  useEffect(() => {
    const timer = setTimeout(() => setSettled(isPortrait), 700);
    return () => clearTimeout(timer);
  }, [isPortrait]);

  if (settled !== isPortrait) {
    return (
      <div key="loading" className={css.loading}>
        <Spinner />
      </div>
    );
  }
  return (
    <div key={isPortrait ? 'portrait' : 'landscape'} className={css.view}>
      {isPortrait ? portrait : landscape}
    </div>
  );
}
