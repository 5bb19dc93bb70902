import { useState } from 'react';
import type { Page } from '#frame/navigation/NavigationService.ts';

export interface DrawnPage {
  readonly page: Page;
  /** A page that loads has no ground yet: what lies below it stays in sight until the page has come in. */
  readonly phase: 'loading' | 'entering' | 'standing' | 'leaving';
}

/** Follows a stack of pages, and keeps those that were closed until they are out of sight. */
export function useDrawnPages(pages: readonly Page[], isSeeThrough: (page: Page) => boolean) {
  const [drawn, setDrawn] = useState<readonly DrawnPage[]>([]);
  const standingAbove = (one: DrawnPage) =>
    drawn.slice(drawn.indexOf(one) + 1).filter(({ phase }) => phase === 'standing');
  const isHidden = (one: DrawnPage) => standingAbove(one).some(({ page }) => !isSeeThrough(page));

  const next = drawn.flatMap<DrawnPage>(one => {
    if (pages.includes(one.page)) return one;
    // A replaced page waits below its successor.
    if (one.phase === 'leaving') return standingAbove(one).length ? [] : one;
    return one.phase === 'loading' || isHidden(one) ? [] : { page: one.page, phase: 'leaving' };
  });
  pages.forEach((page, index) => {
    if (drawn.some(one => one.page === page)) return;
    // Mostly on top, but what lies below an open page may be replaced too.
    const above = next.findIndex(one => pages.indexOf(one.page) > index);
    next.splice(above < 0 ? next.length : above, 0, { page, phase: 'loading' });
  });
  if (next.length !== drawn.length || next.some((one, index) => one !== drawn[index])) setDrawn(next);

  const advance = (page: Page, from: DrawnPage['phase'], phase: DrawnPage['phase']) =>
    setDrawn(all => all.map(one => (one.page === page && one.phase === from ? { page, phase } : one)));
  return {
    drawn,
    isHidden,
    /** The page can be looked at. The lowest one has nothing to come in over. */
    show: (page: Page) => advance(page, 'loading', drawn[0]?.page === page ? 'standing' : 'entering'),
    /** Its motion has ended. */
    endMotion: (page: Page) => {
      if (pages.includes(page)) advance(page, 'entering', 'standing');
      else setDrawn(all => all.filter(one => one.page !== page));
    },
  };
}
