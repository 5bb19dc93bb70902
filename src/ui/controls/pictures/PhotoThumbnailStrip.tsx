import { NetworkSvgImage } from './NetworkSvgImage.tsx';
import css from './PhotoThumbnailStrip.module.css';

interface PhotoThumbnailStripProps {
  photos: readonly string[];
  /** The photographs are on this device, not on a server. */
  localFiles?: boolean;
}

const places = 5;

/** Small pictures in a row. Those that don't fit into five places are counted in the last one. */
export function PhotoThumbnailStrip({ photos, localFiles }: PhotoThumbnailStripProps) {
  const shown = photos.length > places ? photos.slice(0, places - 1) : photos;
  return (
    <ul className={css.strip}>
      {shown.map((photo, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same photograph may be there twice
        <li key={index} className={css.thumbnail}>
          {localFiles ? (
            <img className={css.photo} src={photo} alt="" decoding="async" draggable={false} />
          ) : (
            <NetworkSvgImage url={photo} fit="cover" />
          )}
        </li>
      ))}
      {photos.length > places && (
        <li className={css.more} dir="ltr">
          +{photos.length - shown.length}
        </li>
      )}
    </ul>
  );
}
