import { type ReactNode, useLayoutEffect, useRef } from 'react';
import css from './TwoPaneLayout.module.css';

interface TwoPaneLayoutProps {
  first: ReactNode;
  second: ReactNode;
  /** What the sections are about. Once that is something else, they stand at their top again. */
  subject?: unknown;
}

/** Fills a page with sections: in one column that scrolls or, on a wide screen, in two that scroll by themselves. */
export function TwoPaneLayout({ first, second, subject }: TwoPaneLayoutProps) {
  const panes = useRef<HTMLDivElement>(null);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another subject is read from its beginning
  useLayoutEffect(() => {
    for (const scroller of [panes.current, ...(panes.current?.children ?? [])]) scroller?.scrollTo(0, 0);
  }, [subject]);
  return (
    <div ref={panes} className={css.panes}>
      <div className={css.pane}>{first}</div>
      <div className={css.pane}>{second}</div>
    </div>
  );
}
