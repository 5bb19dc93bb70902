import { useSyncExternalStore } from 'react';

/** What depends on the clock. It is looked up anew when the user comes back to the app, hours or days later. */
export const useWhenInFront = <Value extends string | number>(look: () => Value): Value =>
  useSyncExternalStore(whenInFront, look);

function whenInFront(look: () => void): () => void {
  document.addEventListener('visibilitychange', look);
  return () => document.removeEventListener('visibilitychange', look);
}
