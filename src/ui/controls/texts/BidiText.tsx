import type { HTMLAttributes } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { withoutEntities } from '#ui/html/withoutEntities.ts';
import css from './BidiText.module.css';

interface BidiTextProps extends HTMLAttributes<HTMLElement> {
  children: string;
  as?: 'h1' | 'h2' | 'h3' | 'p' | 'span' | 'strong';
}

/**
 * A text that may be in another language than the app, such as a name or an address: it runs in its own direction, is
 * cut at its own end, and stands where its neighbours do.
 */
export function BidiText({ as: Element = 'span', className, children, ...attributes }: BidiTextProps) {
  const { directionOf } = useTexts();
  const text = withoutEntities(children);
  return (
    <Element {...attributes} className={`${css.text} ${className ?? ''}`} dir={directionOf(text)}>
      {text}
    </Element>
  );
}
