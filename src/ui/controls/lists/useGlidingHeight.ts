import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';

/** Lets a list that is as high as its current page glide to the height of the next one. */
export function useGlidingHeight(list: RefObject<HTMLElement | null>, currentIndex: number): void {
  const shownHeight = useRef(0);
  const motion = useRef<Animation>(undefined);

  useEffect(() => {
    const observer = new ResizeObserver(() => {
      shownHeight.current = list.current?.offsetHeight ?? 0;
    });
    if (list.current) observer.observe(list.current);
    return () => observer.disconnect();
  }, [list]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: another page has another height
  useLayoutEffect(() => {
    motion.current?.cancel();
    if (!list.current || !shownHeight.current || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const blockSize = [shownHeight.current, list.current.offsetHeight].map(height => `${height}px`);
    // As `--calm` and `--curve`.
    motion.current = list.current.animate({ blockSize }, { duration: 280, easing: 'cubic-bezier(0.2, 0, 0, 1)' });
  }, [list, currentIndex]);
}
