import type { CSSProperties } from 'react';
import css from './PageDots.module.css';

interface PageDotsProps {
  /** What the pages are, such as "My Vehicles", for screen readers. */
  label: string;
  count: number;
  /** The page on screen, from 0. */
  currentIndex: number;
  onIndexChanged: (index: number) => void;
  activeColor?: string;
  inactiveColor?: string;
}

/** Shows which page of a carousel is on screen, and chooses another by a tap, by the arrow keys or by ear. */
export function PageDots({ label, count, currentIndex, onIndexChanged, activeColor, inactiveColor }: PageDotsProps) {
  const look = {
    ...(activeColor && { '--active': activeColor }),
    ...(inactiveColor && { '--inactive': inactiveColor }),
  } as CSSProperties;
  return (
    <div className={css.dots} style={look}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
        <span key={index} className={css.dot} data-active={index === currentIndex} />
      ))}
      <input
        type="range"
        className={css.control}
        aria-label={label}
        aria-valuetext={`${currentIndex + 1} / ${count}`}
        max={count - 1}
        value={currentIndex}
        onChange={event => onIndexChanged(event.target.valueAsNumber)}
      />
    </div>
  );
}
