import { dequal } from 'dequal';
import { useCallback, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import type { Cubit, Listener } from './Cubit.ts';

/** Redraws with the holder's state, or with what `select` takes from it, when that changes. */
export function useHolder<State>(holder: Cubit<State>): State;
export function useHolder<State, Selected>(holder: Cubit<State>, select: (state: State) => Selected): Selected;
export function useHolder<State>(holder: Cubit<State>, select: (state: State) => unknown = state => state): unknown {
  const last = useRef<unknown>(undefined);
  return useSyncExternalStore(
    useCallback(redraw => holder.subscribe(redraw), [holder]),
    () => {
      const selected = select(holder.state);
      // An equal value keeps its identity, so that it causes no redraw.
      if (!dequal(last.current, selected)) last.current = selected;
      return last.current;
    },
  );
}

/** Acts on every emission, also on those that React would merge into one drawing. */
export function useHolderListener<State>(holder: Cubit<State>, listener: Listener<State>): void {
  const latest = useRef(listener);
  useLayoutEffect(() => {
    latest.current = listener;
  });
  useLayoutEffect(() => holder.subscribe(state => latest.current(state)), [holder]);
}
