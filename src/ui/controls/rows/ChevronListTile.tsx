/*
 * Puts a label and an arrow into one button, so that a tap anywhere on the row calls onTap; it
 * keeps no state and leaves the way to the page to its caller.
 */
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './ChevronListTile.module.css';

interface ChevronListTileProps {
  label: string;
  onTap: () => void;
}

/** A row that leads to another page. */
export const ChevronListTile = ({ label, onTap }: ChevronListTileProps) => (
  <PlainButton className={css.tile} onTap={onTap}>
    <BidiText className={css.label}>{label}</BidiText>
    <Icon path="assets/images/icon_right_black.svg" size={18} color="var(--brand-dark)" mirrorInRtl />
  </PlainButton>
);
