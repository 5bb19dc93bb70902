import { type KeyboardEvent, type PointerEvent, useRef } from 'react';
import type { Box, Size } from '#core/geometry.ts';
import { useTexts } from '#l10n/useTexts.ts';
import css from './CropFrame.module.css';
import { type Corner, type Move, movedFrame, resizedFrame } from './cropping.ts';

interface CropFrameProps {
  /** In the picture's own pixels. */
  frame: Box;
  picture: Size;
  /** Kept while the size changes, unless null. */
  ratio: number | null;
  onChanged: (frame: Box) => void;
}

interface Drag {
  /** The finger that came first. Others change nothing. */
  pointerId: number;
  x: number;
  y: number;
  frame: Box;
  corner: Corner | null;
}

/** So near to a corner, in pixels of the screen, a finger takes hold of it and not of the whole frame. */
const reach = 36;
const keyStep = 0.02;

/** Lies over a picture as wide as its parent, and is moved and resized by finger, mouse and keyboard. */
export function CropFrame({ frame, picture, ratio, onChanged }: CropFrameProps) {
  const { spoken } = useTexts();
  const drag = useRef<Drag | null>(null);

  const change = (from: Box, corner: Corner | null, by: Move) =>
    onChanged(corner ? resizedFrame(from, picture, corner, by, ratio) : movedFrame(from, picture, by));

  const takeHold = (event: PointerEvent<HTMLElement>) => {
    if (drag.current) return;
    event.currentTarget.setPointerCapture(event.pointerId);
    const corner = cornerAt(event, event.currentTarget.getBoundingClientRect());
    drag.current = { pointerId: event.pointerId, x: event.clientX, y: event.clientY, frame, corner };
  };
  const follow = (event: PointerEvent<HTMLElement>) => {
    if (event.pointerId !== drag.current?.pointerId) return;
    // Nothing tells the end of a right click.
    if (event.buttons === 0) return letGo(event);
    const scale = picture.width / (event.currentTarget.parentElement?.clientWidth || 1);
    const { x, y, frame: start, corner } = drag.current;
    change(start, corner, { right: (event.clientX - x) * scale, down: (event.clientY - y) * scale });
  };
  const letGo = ({ pointerId }: PointerEvent) => {
    if (pointerId === drag.current?.pointerId) drag.current = null;
  };
  const press = (event: KeyboardEvent) => {
    const direction = directions[event.key];
    if (!direction) return;
    event.preventDefault();
    const by = { right: direction.right * keyStep * picture.width, down: direction.down * keyStep * picture.height };
    change(frame, event.shiftKey ? { isRight: true, isLower: true } : null, by);
  };
  const share = (length: number, whole: number) => `${(100 * length) / whole}%`;
  return (
    <button
      type="button"
      className={css.frame}
      style={{
        left: share(frame.x, picture.width),
        top: share(frame.y, picture.height),
        width: share(frame.width, picture.width),
        height: share(frame.height, picture.height),
      }}
      aria-label={spoken('cropArea')}
      onPointerDown={takeHold}
      onPointerMove={follow}
      onLostPointerCapture={letGo}
      onKeyDown={press}
    />
  );
}

const directions: Readonly<Record<string, Move>> = {
  ArrowLeft: { right: -1, down: 0 },
  ArrowRight: { right: 1, down: 0 },
  ArrowUp: { right: 0, down: -1 },
  ArrowDown: { right: 0, down: 1 },
};

function cornerAt({ clientX, clientY }: PointerEvent, { left, right, top, bottom }: DOMRect): Corner | null {
  const isRight = clientX > right - reach;
  const isLower = clientY > bottom - reach;
  const isAtCorner = (isRight || clientX < left + reach) && (isLower || clientY < top + reach);
  return isAtCorner ? { isRight, isLower } : null;
}
