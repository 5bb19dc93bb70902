import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Acts once, when the element has come within a screen of being seen. */
export function useNearScreen(element: RefObject<Element | null>, action: () => void): void {
  const act = useEffectEvent(action);
  useEffect(() => {
    if (!element.current) return;
    const observer = new IntersectionObserver(
      entries => {
        if (!entries.some(entry => entry.isIntersecting)) return;
        observer.disconnect();
        act();
      },
      { rootMargin: '100%', scrollMargin: '100%' },
    );
    observer.observe(element.current);
    return () => observer.disconnect();
  }, [element]);
}
