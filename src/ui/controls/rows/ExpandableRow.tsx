import { type ReactNode, useId } from 'react';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './ExpandableRow.module.css';

interface ExpandableRowProps {
  title: string;
  isExpanded: boolean;
  onToggled: (isExpanded: boolean) => void;
  children: ReactNode;
}

/** A title that opens and closes what lies below it. */
export function ExpandableRow({ title, isExpanded, onToggled, children }: ExpandableRowProps) {
  const contentId = useId();
  return (
    <div>
      <PlainButton
        className={css.header}
        aria-expanded={isExpanded}
        aria-controls={contentId}
        onTap={() => onToggled(!isExpanded)}
      >
        <BidiText className={css.title}>{title}</BidiText>
        <Icon path="assets/images/ic_down_arrow.svg" size={20} color="var(--brand-dark)" className={css.arrow} />
      </PlainButton>
      <div
        id={contentId}
        className={css.content}
        // What has just unfolded is to be seen.
        onTransitionEnd={({ target, currentTarget }) => {
          if (isExpanded && target === currentTarget)
            currentTarget.scrollIntoView({ block: 'nearest', behavior: 'smooth' });
        }}
      >
        <div>{children}</div>
      </div>
    </div>
  );
}
