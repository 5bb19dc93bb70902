import { type PointerEvent, useRef, useState } from 'react';

interface Place {
  readonly x: number;
  readonly y: number;
}

interface PinchOptions {
  /** How many times the view enlarges what it shows, at most. */
  largest: (view: Element) => number;
  /** Called when a finger moves that is the only one on the view. */
  onDragged?: (view: Element, by: Place) => void;
}

/** Lets two fingers on a view enlarge what it shows. */
export function usePinch({ largest, onDragged }: PinchOptions) {
  const [zoom, setZoom] = useState(1);
  const fingers = useRef(new Map<number, Place>());
  const start = useRef({ distance: 0, zoom });

  const distance = () => {
    const [one, other] = [...fingers.current.values()];
    return one && other ? Math.hypot(one.x - other.x, one.y - other.y) : 0;
  };
  const follow = ({ pointerId, clientX, clientY }: PointerEvent) => {
    fingers.current.set(pointerId, { x: clientX, y: clientY });
  };
  const lift = ({ pointerId }: PointerEvent) => void fingers.current.delete(pointerId);
  return {
    zoom,
    setZoom,
    pinch: {
      onPointerDown: (event: PointerEvent) => {
        follow(event);
        start.current = { distance: distance(), zoom };
      },
      onPointerMove: (event: PointerEvent) => {
        const before = fingers.current.get(event.pointerId);
        // Nothing tells the end of a right click.
        if (!before || event.buttons === 0) return lift(event);
        follow(event);
        if (fingers.current.size === 1) {
          onDragged?.(event.currentTarget, { x: event.clientX - before.x, y: event.clientY - before.y });
          return;
        }
        const growth = distance() / start.current.distance;
        if (growth > 0 && growth < Infinity) {
          setZoom(Math.min(Math.max(start.current.zoom * growth, 1), largest(event.currentTarget)));
        }
      },
      onPointerUp: lift,
      onPointerCancel: lift,
      onPointerLeave: lift,
    },
  };
}
