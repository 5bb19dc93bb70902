import type { ComponentProps, CSSProperties } from 'react';
import { BidiText } from './BidiText.tsx';
import css from './LineFittedText.module.css';

interface LineFittedTextProps {
  text: string;
  as?: ComponentProps<typeof BidiText>['as'];
  lines?: number;
  /** Takes up the lines that it needs, not always all of them. */
  autoLines?: boolean;
  className?: string;
}

/** A text that takes up the height of its lines, so that cards beside each other line up, and is cut after them. */
export const LineFittedText = ({ text, as, lines = 2, autoLines, className }: LineFittedTextProps) => (
  <BidiText
    as={as}
    className={`${css.text} ${className ?? ''}`}
    style={{ '--lines': lines, minBlockSize: autoLines ? undefined : `${lines}lh` } as CSSProperties}
  >
    {text}
  </BidiText>
);
