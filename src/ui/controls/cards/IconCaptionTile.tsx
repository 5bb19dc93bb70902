/*
 * Puts a round icon and its caption inside a single PlainButton, so that a tap on either calls
 * onTap. The tile holds no state, and ServiceIconStrip renders one for each of its items.
 */
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import css from './IconCaptionTile.module.css';

interface IconCaptionTileProps {
  icon: AssetPath;
  caption: string;
  onTap: () => void;
}

/** A round icon with its name below. */
export const IconCaptionTile = ({ icon, caption, onTap }: IconCaptionTileProps) => (
  <PlainButton className={css.tile} onTap={onTap}>
    <span className={css.circle}>
      <Icon path={icon} size={28} />
    </span>
    <LineFittedText text={caption} autoLines className={css.caption} />
  </PlainButton>
);
