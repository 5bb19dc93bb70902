import { dequal } from 'dequal';
import { createContext, useCallback, useContext, useLayoutEffect, useRef, useSyncExternalStore } from 'react';
import type { Cubit, Listener } from './Cubit.ts';

interface Life {
  isOver: () => boolean;
  /** Not while another page covers it, nor in a hidden tab. */
  isInSight: () => boolean;
  /** Closes the page, but not before `wait` has ended. */
  end: (result?: unknown, wait?: Promise<unknown>) => void;
  /** `hasEntries` tells whoever is about to close the page whether the user would lose something. */
  keep: (hasEntries: () => boolean) => void;
}

/**
 * Tells a view whether its page has been closed, and closes it. On its way out of sight it stays as it was and acts no
 * more.
 */
export const ViewLife = createContext<Life>({
  isOver: () => false,
  isInSight: () => true,
  end: () => undefined,
  keep: () => undefined,
});

/** Redraws with the holder's state, or with what `select` takes from it, when that changes. */
export function useHolder<State>(holder: Cubit<State>): State;
export function useHolder<State, Selected>(holder: Cubit<State>, select: (state: State) => Selected): Selected;
export function useHolder<State>(holder: Cubit<State>, select: (state: State) => unknown = state => state): unknown {
  const life = useContext(ViewLife);
  const last = useRef<unknown>(undefined);
  return useSyncExternalStore(
    useCallback(redraw => holder.subscribe(() => life.isOver() || redraw()), [holder, life]),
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
  const life = useContext(ViewLife);
  const latest = useRef(listener);
  useLayoutEffect(() => {
    latest.current = listener;
  });
  useLayoutEffect(() => holder.subscribe(state => life.isOver() || latest.current(state)), [holder, life]);
}
