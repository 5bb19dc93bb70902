import { Icon } from '#ui/assets/Icon.tsx';
import { NetworkSvgImage } from './NetworkSvgImage.tsx';
import css from './PhotoThumbnailStrip.module.css';
import { usePhotoCheck } from './usePhotoCheck.ts';

interface PhotoThumbnailStripProps {
  photos: readonly { url: string; label?: string }[];
  /** The photographs are on this device, not on a server. */
  localFiles?: boolean;
}

const places = 5;

/** Small pictures in a row. Those that don't fit into five places are counted in the last one. */
export function PhotoThumbnailStrip({ photos, localFiles }: PhotoThumbnailStripProps) {
  const shown = photos.length > places ? photos.slice(0, places - 1) : photos;
  return (
    <ul className={css.strip}>
      {shown.map(({ url, label }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same photograph may be there twice
        <li key={index} className={css.thumbnail}>
          {localFiles ? <LocalPhoto url={url} /> : <NetworkSvgImage url={url} label={label} fit="cover" />}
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

function LocalPhoto({ url }: { url: string }) {
  const { isShowable, onError } = usePhotoCheck(url);
  return isShowable ? (
    <img className={css.photo} src={url} alt="" decoding="async" draggable={false} onError={onError} />
  ) : (
    <Icon path="assets/images/ic_green_tick.svg" className={css.tick} />
  );
}
