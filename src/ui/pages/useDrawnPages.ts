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
  const isHidden = (one: DrawnPage) =>
    drawn.slice(drawn.indexOf(one) + 1).some(({ page, phase }) => phase === 'standing' && !isSeeThrough(page));

  const next = drawn.flatMap<DrawnPage>(one => {
    if (one.phase === 'leaving' ? !isHidden(one) : pages.includes(one.page)) return one;
    return one.phase === 'loading' || isHidden(one) ? [] : { page: one.page, phase: 'leaving' };
  });
  for (const page of pages) {
    if (!drawn.some(one => one.page === page)) next.push({ page, phase: 'loading' });
  }
  if (next.length !== drawn.length || next.some((one, index) => one !== drawn[index])) setDrawn(next);

  const change = (page: Page, phase: DrawnPage['phase']) =>
    setDrawn(all => all.map(one => (one.page === page && one.phase !== 'leaving' ? { page, phase } : one)));
  return {
    drawn,
    isHidden,
    /** The page can be looked at. The lowest one has nothing to come in over. */
    show: (page: Page) => change(page, drawn[0]?.page === page ? 'standing' : 'entering'),
    /** Its motion has ended. */
    settle: (page: Page) => {
      if (pages.includes(page)) change(page, 'standing');
      else setDrawn(all => all.filter(one => one.page !== page));
    },
  };
}
