import type { ReactNode } from 'react';
import { PillButton } from '#ui/controls/PillButton.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import css from './ContentBlock.module.css';
import { TitledSection } from './TitledSection.tsx';

interface ContentBlockProps {
  /** A text of the backend, as HTML. */
  content: string | null;
  linkText?: string | null;
  onLink?: () => void;
  /** In place of the link. */
  trailing?: ReactNode;
  showDivider?: boolean;
}

/** A text of the backend with what follows from it. */
export const ContentBlock = ({ content, linkText, onLink, trailing, showDivider }: ContentBlockProps) => (
  <div className={css.block} data-divided={showDivider}>
    <HtmlTextView html={content ?? ''} />
    {trailing ?? (linkText && <PillButton label={linkText} onPressed={onLink} />)}
  </div>
);

export const HtmlSection = ({ title, content }: { title: string; content: string | null }) => (
  <TitledSection title={title}>
    <ContentBlock content={content} />
  </TitledSection>
);
