import type { ReactNode } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './TitledSection.module.css';

export interface SectionHeaderProps {
  title?: string;
  upperCaseTitle?: boolean;
  /** At the end of the title's row, such as a link to the full list. */
  trailing?: ReactNode;
}

interface TitledSectionProps extends SectionHeaderProps {
  children?: ReactNode;
  className?: string;
}

/** The standard block of a content screen. */
export function TitledSection({ title, upperCaseTitle, trailing, children, className }: TitledSectionProps) {
  const { upper } = useTexts();
  return (
    <section className={`${css.section} ${className ?? ''}`}>
      {(title || trailing) && (
        <header className={css.header}>
          {title && (
            <BidiText as="h2" className={css.title}>
              {upperCaseTitle ? upper(title) : title}
            </BidiText>
          )}
          {trailing && <div className={css.trailing}>{trailing}</div>}
        </header>
      )}
      {children}
    </section>
  );
}
