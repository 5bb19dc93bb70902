import { type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react';
import { pictureName } from '#core/isSamePicture.ts';
import { followPicture, isWebImageAddress, openedPicture, openPicture } from '#platform/pictureCache.ts';
import { isVectorPicture } from '#platform/pictureRequests.ts';
import { BrandPlaceholder } from './BrandPlaceholder.tsx';
import css from './NetworkSvgImage.module.css';
import { useNearScreen } from './useNearScreen.ts';

interface NetworkSvgImageProps {
  url: string | null | undefined;
  fit: 'contain' | 'cover' | 'fill' | 'scale-down';
  /** Draws a vector picture in one colour, as icons are. */
  color?: string;
  /** In design units. Without them it fills its place, or the class name gives the size. */
  width?: number;
  height?: number;
  cornerRadius?: number;
  /** Says what the picture means. Without it, it is decoration and screen readers pass over it. */
  label?: string;
  /** Stands in for a picture that is missing or can't be loaded. */
  placeholder?: ReactNode;
  className?: string;
}

/** A picture from the backend. Vector pictures too are only ever drawn by an image element, where they can't act. */
export function NetworkSvgImage({ url, width, height, cornerRadius, className, ...picture }: NetworkSvgImageProps) {
  const address = url?.trim() ?? '';
  const box: CSSProperties = {
    width: width && `calc(${width} * var(--w))`,
    height: height && `calc(${height} * var(--h))`,
    borderRadius: cornerRadius && `calc(${cornerRadius} * var(--r))`,
  };
  return (
    <span className={`${css.box} ${className ?? ''}`} style={box}>
      {isWebImageAddress(address) ? (
        <Picture key={pictureName(address)} address={address} {...picture} />
      ) : (
        (picture.placeholder ?? <BrandPlaceholder />)
      )}
    </span>
  );
}

interface PictureProps extends Pick<NetworkSvgImageProps, 'fit' | 'color' | 'label' | 'placeholder'> {
  /** It may be signed anew while the picture is on show. */
  address: string;
}

function Picture({ address, fit, color, label, placeholder }: PictureProps) {
  const [known] = useState(() => openedPicture(address));
  const [source, setSource] = useState(known);
  /** The address under which there was none. */
  const [missing, setMissing] = useState<string>();
  useEffect(() => followPicture(address, setSource), [address]);

  if (!source && missing === address) return placeholder ?? <BrandPlaceholder />;
  if (!source) return <ComingPicture open={async () => (await openPicture(address)) || setMissing(address)} />;
  // A picture that no script may read can't be a mask either: it keeps its colours.
  const isTinted = color && isVectorPicture(address) && source.startsWith('blob:');
  return (
    <img
      className={`${css.picture} ${isTinted ? css.tinted : ''} ${known ? '' : css.arriving}`}
      style={isTinted ? { color, WebkitMaskImage: `url("${source}")` } : { objectFit: fit }}
      src={source}
      alt={label ?? ''}
      // One that comes back is there at once, without a blank moment.
      decoding={known ? 'sync' : 'async'}
      draggable={false}
    />
  );
}

/** The place of a picture that is opened once the user is near it. */
function ComingPicture({ open }: { open: () => Promise<unknown> }) {
  const place = useRef<HTMLSpanElement>(null);
  const [isSlow, setSlow] = useState(false);
  useNearScreen(place, async () => {
    const timer = setTimeout(() => setSlow(true), 300);
    await open();
    clearTimeout(timer);
  });
  return <span ref={place} className={isSlow ? css.spinner : css.waiting} />;
}
