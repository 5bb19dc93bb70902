import type { ReactNode } from 'react';
import css from './IconCaptionTile.module.css';

interface IconCaptionTileProps {
  icon: ReactNode;
  caption: string;
  onTap: () => void;
}

/** A round icon with its name below. */
export const IconCaptionTile = ({ icon, caption, onTap }: IconCaptionTileProps) => (
  <button type="button" className={css.tile} onClick={onTap}>
    <span className={css.circle}>{icon}</span>
    <span className={css.caption}>{caption}</span>
  </button>
);
