import { type ReactNode, useRef, useState } from 'react';
import { useNearScreen } from '#ui/controls/pictures/useNearScreen.ts';

interface LongListProps<Item> {
  items: readonly Item[];
  /** Draws those that are in reach. */
  children: (items: readonly Item[]) => ReactNode;
}

const batch = 16;

/** Draws a list as far as the user has come, so that hundreds of items stand as soon as a few. */
export function LongList<Item>({ items, children }: LongListProps<Item>) {
  const [count, setCount] = useState(batch);
  return (
    <>
      {children(items.slice(0, count))}
      {count < items.length && <EndOfList key={count} onNear={() => setCount(count + batch)} />}
    </>
  );
}

/** The user is about to have seen all that is there. */
export function EndOfList({ onNear }: { onNear: () => void }) {
  const place = useRef<HTMLDivElement>(null);
  useNearScreen(place, onNear);
  return <div ref={place} />;
}
