import { useRef } from 'react';

const interval = 1000;

/** A second tap within a second of the last one that counted does nothing. */
export function useThrottledTap(onTap: () => void): () => void {
  const last = useRef(Number.NEGATIVE_INFINITY);
  return () => {
    const now = performance.now();
    if (now - last.current < interval) return;
    last.current = now;
    onTap();
  };
}
