import type { CSSProperties, ReactNode } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { BackIconButton, CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { useModalTitleId } from '#ui/dialogs/ModalLayer.tsx';
import css from './AppTopBar.module.css';

export interface TopBarProps {
  title?: string;
  titleView?: ReactNode;
  showBackButton?: boolean;
  /** Closes the page unless given; so does `onClose`. */
  onBack?: () => void;
  showCloseButton?: boolean;
  onClose?: () => void;
  leading?: ReactNode;
  trailing?: ReactNode;
}

export function AppTopBar(props: TopBarProps) {
  const { title = '', titleView, showBackButton, onBack, showCloseButton, onClose, leading, trailing } = props;
  const { upper } = useTexts();
  const titleId = useModalTitleId();
  const letters = { '--letters': title.length, '--half': halfOf(title) } as CSSProperties;
  return (
    <header ref={followButtons} className={css.bar}>
      <div className={css.start}>{showBackButton ? <BackIconButton onTap={onBack} /> : leading}</div>
      {titleView ??
        (title && (
          <BidiText as="h1" id={titleId} className={css.title} style={letters}>
            {upper(title)}
          </BidiText>
        ))}
      <div className={css.end}>{trailing ?? (showCloseButton && <CloseIconButton onTap={onClose} />)}</div>
    </header>
  );
}

/** How many letters the longer line has when a title takes two. */
const halfOf = (title: string): number =>
  Math.min(title.length, ...Array.from(title.matchAll(/ /g), ({ index }) => Math.max(index, title.length - index - 1)));

/** Tells the style sheet how much of the bar they take: some are words, as large as the user wants his letters. */
function followButtons(bar: HTMLElement | null) {
  if (!bar) return;
  const sides = [bar.firstElementChild, bar.lastElementChild].filter(side => side !== null);
  const observer = new ResizeObserver(() => {
    const widths = sides.map(({ clientWidth }) => clientWidth && clientWidth + 8);
    bar.style.setProperty('--buttons', `${widths.reduce((one, other) => one + other)}px`);
  });
  for (const side of sides) observer.observe(side);
  return () => observer.disconnect();
}
