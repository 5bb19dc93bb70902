import type { ReactNode } from 'react';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './RoundedBox.module.css';

interface RoundedBoxProps {
  children: ReactNode;
  /** Leaves 16 design units between edge and content. */
  padded?: boolean;
  /** Cuts off what reaches beyond the round corners, such as a picture. */
  clip?: boolean;
  /** Makes the whole box a button. */
  onTap?: () => void;
  /** Whether it is the chosen one, where a tap chooses. */
  isSelected?: boolean;
  className?: string;
}

/** The white ground of all cards. */
export function RoundedBox({ children, padded, clip, onTap, isSelected, className }: RoundedBoxProps) {
  const classes = [css.box, padded && css.padded, clip && css.clipped, className].filter(Boolean).join(' ');
  return onTap ? (
    <PlainButton className={classes} aria-pressed={isSelected} onTap={onTap}>
      {children}
    </PlainButton>
  ) : (
    <div className={classes}>{children}</div>
  );
}
