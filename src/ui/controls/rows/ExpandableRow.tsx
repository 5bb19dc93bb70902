/*
 * Shows a header button with content below it, whose open state belongs to the caller: a tap only
 * reports the opposite of isExpanded. The children stay rendered while the row is closed.
 */
import { type ReactNode, useId, useRef } from 'react';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './ExpandableRow.module.css';

interface ExpandableRowProps {
  title: string;
  isExpanded: boolean;
  onToggled: (isExpanded: boolean) => void;
  /** Once open, it stands at the top of the page. Otherwise the page moves only as far as it must. */
  opensAtTop?: boolean;
  children: ReactNode;
}

/** A title that opens and closes what lies below it. */
export function ExpandableRow({ title, isExpanded, onToggled, opensAtTop, children }: ExpandableRowProps) {
  const contentId = useId();
  const row = useRef<HTMLDivElement>(null);
  const toggle = () => {
    onToggled(!isExpanded);
    // Here isExpanded is still the value from before the tap, so the page scrolls on opening only.
    // Waiting for a frame gives the caller's new state time to start the animations that
    // showOnceOpen looks for.
    if (!isExpanded) requestAnimationFrame(() => showOnceOpen(row.current, opensAtTop ? 'start' : 'nearest'));
  };
  return (
    <div ref={row} className={css.row}>
      <PlainButton className={css.header} aria-expanded={isExpanded} aria-controls={contentId} onTap={toggle}>
        <BidiText className={css.title}>{title}</BidiText>
        <Icon path="assets/images/ic_down_arrow.svg" size={20} color="var(--brand-dark)" className={css.arrow} />
      </PlainButton>
      <div id={contentId} className={css.content}>
        <div>{children}</div>
      </div>
    </div>
  );
}

async function showOnceOpen(row: HTMLElement | null, block: ScrollLogicalPosition): Promise<void> {
  // A cancelled animation rejects its promise, and allSettled lets the scroll follow even then.
  await Promise.allSettled(row?.getAnimations({ subtree: true }).map(({ finished }) => finished) ?? []);
  row?.scrollIntoView({ block, behavior: 'smooth' });
}
