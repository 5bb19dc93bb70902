import { type PointerEvent, useRef, useState } from 'react';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { usePinch } from '#ui/controls/usePinch.ts';
import { NetworkSvgImage } from './NetworkSvgImage.tsx';
import css from './ZoomablePicture.module.css';

interface Point {
  readonly x: number;
  readonly y: number;
}

const middle: Point = { x: 0, y: 0 };

/** Two fingers, a double tap or the Enter key enlarge a picture; then one finger moves it about. */
export function ZoomablePicture({ url, label }: { url: string; label: string }) {
  const { zoom, setZoom, pinch } = usePinch(4);
  // From -1 at one edge of the picture to 1 at the other.
  const [place, setPlace] = useState(middle);
  const finger = useRef(middle);

  const toggle = () => {
    setPlace(middle);
    setZoom(zoom > 1 ? 1 : 2.5);
  };
  const touch = (event: PointerEvent) => {
    pinch.onPointerDown(event);
    if (event.isPrimary) finger.current = { x: event.clientX, y: event.clientY };
  };
  const follow = (event: PointerEvent) => {
    pinch.onPointerMove(event);
    const { isPrimary, buttons, currentTarget, clientX: x, clientY: y } = event;
    if (!isPrimary || !buttons || zoom === 1) return;
    const from = finger.current;
    const moved = (by: number, size: number) => (2 * by) / (size * (zoom - 1));
    setPlace({
      x: within(place.x + moved(x - from.x, currentTarget.clientWidth)),
      y: within(place.y + moved(y - from.y, currentTarget.clientHeight)),
    });
    finger.current = { x, y };
  };
  const reach = (zoom - 1) * 50;
  return (
    <PlainButton
      className={css.frame}
      aria-label={label}
      data-enlarged={zoom > 1}
      {...pinch}
      onPointerDown={touch}
      onPointerMove={follow}
      onDoubleClick={toggle}
      onKeyDown={({ key }) => key === 'Enter' && toggle()}
    >
      <span
        className={css.picture}
        style={{ transform: `translate(${place.x * reach}%, ${place.y * reach}%) scale(${zoom})` }}
      >
        <NetworkSvgImage url={url} fit="contain" />
      </span>
    </PlainButton>
  );
}

const within = (place: number): number => Math.min(Math.max(place, -1), 1);
