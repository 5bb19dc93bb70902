import { type ReactNode, useEffect, useRef } from 'react';
import { followPull } from '#ui/controls/followPull.ts';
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
  return followPull(scroller, list, {
    mayBegin: () => scroller.scrollTop <= 0,
    shift: distance => Math.min(distance / 2, 2 * farEnough),
    onLetGo: distance => {
      if (distance / 2 > farEnough) refresh();
      return false;
    },
  });
}
