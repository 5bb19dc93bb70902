import { useState } from 'react';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { usePinch } from '#ui/controls/usePinch.ts';
import { NetworkSvgImage } from './NetworkSvgImage.tsx';
import css from './ZoomablePicture.module.css';

const middle = { x: 0, y: 0 };

/** Two fingers, a double tap or the Enter key enlarge a picture; then one finger moves it about. */
export function ZoomablePicture({ url, label }: { url: string; label: string }) {
  // From -1 at one edge of the picture to 1 at the other.
  const [place, setPlace] = useState(middle);
  const { zoom, setZoom, pinch } = usePinch({
    largest: frame => 4.1 * coveringZoom(frame),
    onDragged: ({ clientWidth, clientHeight }, by) => {
      if (zoom === 1) return;
      const moved = (distance: number, size: number) => (2 * distance) / (size * (zoom - 1));
      setPlace(({ x, y }) => ({
        x: within(x + moved(by.x, clientWidth)),
        y: within(y + moved(by.y, clientHeight)),
      }));
    },
  });

  const toggle = () => {
    setPlace(middle);
    setZoom(zoom > 1 ? 1 : 2.5);
  };
  const reach = (zoom - 1) * 50;
  return (
    <PlainButton
      className={css.frame}
      aria-label={label}
      data-enlarged={zoom > 1}
      {...pinch}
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

/** With which a picture that just fits into its frame covers it. */
function coveringZoom(frame: Element): number {
  const { naturalWidth, naturalHeight } = frame.querySelector('img') ?? {};
  if (!naturalWidth || !naturalHeight) return 1;
  const [across, down] = [frame.clientWidth / naturalWidth, frame.clientHeight / naturalHeight];
  return Math.max(across, down) / Math.min(across, down);
}
