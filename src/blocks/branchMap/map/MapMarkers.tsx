import { type CSSProperties, useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { PlacedBranch } from '#blocks/branchMap/branches.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import type { MapDrawing } from './MapDrawing.ts';
import css from './MapMarkers.module.css';
import { markerSize } from './markerIcons.ts';

interface MapMarkersProps {
  drawing: MapDrawing;
  branches: readonly PlacedBranch[];
  selected: PlacedBranch | null;
  onTap: (branch: PlacedBranch) => void;
}

/**
 * The map draws the markers itself, so that hundreds of them move smoothly. These are the buttons over them, for
 * fingers, keyboards and screen readers; they take their places whenever the map has come to rest.
 */
export function MapMarkers({ drawing, branches, selected, onTap }: MapMarkersProps) {
  const list = useRef<HTMLUListElement>(null);
  const [focused, setFocused] = useState(0);
  const entry = selected ? branches.indexOf(selected) : Math.min(focused, branches.length - 1);

  useLayoutEffect(() => {
    return drawing.whenAtRest(() => {
      for (const [index, item] of [...(list.current?.children ?? [])].entries()) {
        const branch = branches[index];
        if (!branch || !(item instanceof HTMLElement)) continue;
        const { x, y } = drawing.pixelOf(branch.location);
        item.style.translate = `${x}px ${y}px`;
        // In the order in which they are drawn.
        item.style.zIndex = String(branch === selected ? onTop : Math.round(10 * y));
      }
    });
  });

  // The map moves with the arrow keys, too, and listens before React does.
  useEffect(() => {
    const element = list.current;
    const step = (event: KeyboardEvent) => {
      const by = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 }[event.key];
      if (!element || !by) return;
      event.preventDefault();
      event.stopPropagation();
      const buttons = [...element.querySelectorAll('button')];
      const index = buttons.indexOf(event.target as HTMLButtonElement);
      buttons.at((index + by) % buttons.length)?.focus({ preventScroll: true });
    };
    element?.addEventListener('keydown', step);
    return () => element?.removeEventListener('keydown', step);
  }, []);

  const size = (branch: PlacedBranch) => (branch === selected ? markerSize.selected : markerSize.unselected);
  return (
    <ul ref={list} className={css.markers}>
      {branches.map((branch, index) => (
        <li key={branch.id ?? `${branch.name} ${index}`} style={{ '--size': `${size(branch)}px` } as CSSProperties}>
          <PlainButton
            className={css.marker}
            aria-label={branch.name ?? ''}
            aria-pressed={branch === selected}
            tabIndex={index === entry ? 0 : -1}
            onTap={() => onTap(branch)}
            onFocus={({ target }) => {
              setFocused(index);
              // Whoever closes a card by finger finds the map as he has left it.
              if (target.matches(':focus-visible') && !drawing.isVisible(branch.location)) {
                drawing.moveTo(branch.location, { top: 0, bottom: 0, left: 0, right: 0 });
              }
            }}
          />
        </li>
      ))}
    </ul>
  );
}

const onTop = 1_000_000;
