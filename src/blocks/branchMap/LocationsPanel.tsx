/*
 * Draws a header button above a part that folds open and shut. The parent owns that state: a tap
 * reports the opposite of isOpen, and nothing moves until the parent passes it back. A folded list
 * is hidden, not removed, so its children stay mounted and keep their state.
 */
import { type ReactNode, type RefObject, useId } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './LocationsPanel.module.css';

interface LocationsPanelProps {
  isOpen: boolean;
  onToggled: (isOpen: boolean) => void;
  /** What scrolls. */
  list?: RefObject<HTMLDivElement | null>;
  children: ReactNode;
}

/** Holds the list beside a map and folds away from it. */
export function LocationsPanel({ isOpen, onToggled, list, children }: LocationsPanelProps) {
  const { text } = useTexts();
  // Links the button to the part it unfolds, and differs between panels on the same page.
  const id = useId();
  return (
    <section className={css.panel} aria-label={text('locations')}>
      <PlainButton className={css.header} aria-expanded={isOpen} aria-controls={id} onTap={() => onToggled(!isOpen)}>
        {text('locations')}
        <Icon
          path={isOpen ? 'assets/images/ic_up_arrow.svg' : 'assets/images/ic_down_arrow.svg'}
          size={18}
          color="var(--brand-dark)"
        />
      </PlainButton>
      <div ref={list} id={id} className={css.list} hidden={!isOpen}>
        {children}
      </div>
    </section>
  );
}
