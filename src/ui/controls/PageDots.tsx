import type { CSSProperties } from 'react';
import css from './PageDots.module.css';

interface PageDotsProps {
  count: number;
  /** The page on screen, from 0. */
  currentIndex: number;
  /** In pixels. */
  dotSize?: number;
  activeColor?: string;
  inactiveColor?: string;
}

/** Shows which page of a carousel is on screen. */
export function PageDots({ count, currentIndex, dotSize, activeColor, inactiveColor }: PageDotsProps) {
  const look = {
    ...(dotSize && { '--width': `${dotSize}px`, '--height': `${dotSize}px` }),
    ...(activeColor && { '--active': activeColor }),
    ...(inactiveColor && { '--inactive': inactiveColor }),
  } as CSSProperties;
  return (
    <div className={css.dots} style={look} role="img" aria-label={`${currentIndex + 1} / ${count}`}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
        <span key={index} className={css.dot} data-active={index === currentIndex} />
      ))}
    </div>
  );
}
