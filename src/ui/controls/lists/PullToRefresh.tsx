import { type ReactNode, useEffect, useRef } from 'react';
import { Spinner } from '#ui/controls/Spinner.tsx';
import css from './PullToRefresh.module.css';

interface PullToRefreshProps {
  /** Shows by itself that it is on its way. */
  onRefresh: () => void;
  children: ReactNode;
}

/** In pixels of the list, which follows the finger at half its speed. */
const farEnough = 56;

/** Lets a finger pull down what a page shows, to have it loaded anew. */
export function PullToRefresh({ onRefresh, children }: PullToRefreshProps) {
  const list = useRef<HTMLDivElement>(null);
  const latest = useRef(onRefresh);
  useEffect(() => {
    latest.current = onRefresh;
  });
  useEffect(() => {
    const scroller = list.current?.closest('main');
    return list.current && scroller ? followFinger(scroller, list.current, () => latest.current()) : undefined;
  }, []);
  return (
    <div ref={list} className={css.list}>
      <div className={css.sign} aria-hidden>
        <Spinner />
      </div>
      {children}
    </div>
  );
}

function followFinger(scroller: HTMLElement, list: HTMLElement, refresh: () => void): () => void {
  const listeners = new AbortController();
  const { signal } = listeners;
  let start: { x: number; y: number } | null = null;
  let distance = 0;

  const begin = ({ touches: [finger, another] }: TouchEvent) => {
    start = finger && !another && scroller.scrollTop <= 0 ? { x: finger.clientX, y: finger.clientY } : null;
  };
  const pull = (event: TouchEvent) => {
    const [finger] = event.touches;
    if (!start || !finger) return;
    const down = finger.clientY - start.y;
    // Upwards the page scrolls, and sideways its rows do.
    if (distance === 0 && down <= Math.abs(finger.clientX - start.x)) {
      start = null;
      return;
    }
    event.preventDefault();
    distance = Math.max(1, down / 2);
    list.style.transition = 'none';
    list.style.translate = `0 ${Math.min(distance, 2 * farEnough)}px`;
  };
  const letGo = ({ type }: TouchEvent) => {
    if (type === 'touchend' && distance > farEnough) refresh();
    distance = 0;
    list.style.transition = '';
    list.style.translate = '';
  };

  scroller.addEventListener('touchstart', begin, { passive: true, signal });
  scroller.addEventListener('touchmove', pull, { passive: false, signal });
  scroller.addEventListener('touchend', letGo, { signal });
  scroller.addEventListener('touchcancel', letGo, { signal });
  return () => listeners.abort();
}
