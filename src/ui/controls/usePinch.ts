import { type PointerEvent, useRef, useState } from 'react';

interface Finger {
  readonly x: number;
  readonly y: number;
}

/** Lets two fingers on a view enlarge what it shows, up to so many times. */
export function usePinch(largest: number) {
  const [zoom, setZoom] = useState(1);
  const fingers = useRef(new Map<number, Finger>());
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
        if (!fingers.current.has(event.pointerId)) return;
        follow(event);
        const growth = distance() / start.current.distance;
        if (growth > 0 && growth < Infinity) setZoom(Math.min(Math.max(start.current.zoom * growth, 1), largest));
      },
      onPointerUp: lift,
      onPointerCancel: lift,
      onPointerLeave: lift,
    },
  };
}
