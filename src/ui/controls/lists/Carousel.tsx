import useEmblaCarousel from 'embla-carousel-react';
import { Children, type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react';
import { isRightToLeft } from '#l10n/locales.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PageDots } from '#ui/controls/PageDots.tsx';
import css from './Carousel.module.css';
import { useGlidingHeight } from './useGlidingHeight.ts';

interface CarouselProps {
  /** One child a page. */
  children: ReactNode;
  /** What the pages are, such as "My Vehicles", for screen readers. */
  label: string;
  /** The page on screen, from 0. Its owner may change it, and hears of a swipe to another one. */
  currentIndex: number;
  onIndexChanged: (index: number) => void;
  /** The part of the width that a page takes, when its neighbours are to be seen beside it. */
  pageShare?: number;
  /** As high as the page on screen, not as the highest one. Only that one and its neighbours are drawn. */
  followsHeight?: boolean;
  /** For an owner that shows the dots elsewhere. */
  hideDots?: boolean;
}

/** Pages side by side, of which a swipe, the arrow keys or a tap on the dots choose one. */
export function Carousel(props: CarouselProps) {
  const { children, label, currentIndex, onIndexChanged, pageShare = 1, followsHeight, hideDots } = props;
  const { locale } = useTexts();
  const [startIndex] = useState(currentIndex);
  const [viewport, carousel] = useEmblaCarousel({
    startIndex,
    containScroll: false,
    direction: isRightToLeft(locale) ? 'rtl' : 'ltr',
    // An enlarged picture moves by itself.
    watchDrag: (_, { target }) => !(target instanceof Element && target.closest('[data-enlarged="true"]')),
    breakpoints: { '(prefers-reduced-motion: reduce)': { duration: 0 } },
  });

  useEffect(() => {
    const follow = () => {
      if (carousel?.selectedScrollSnap() !== currentIndex) carousel?.scrollTo(currentIndex);
    };
    follow();
    // The page may have come just now, together with its index.
    carousel?.on('reInit', follow);
    return () => void carousel?.off('reInit', follow);
  }, [carousel, currentIndex]);

  useEffect(() => {
    const report = () => {
      const index = carousel?.selectedScrollSnap() ?? 0;
      if (index !== currentIndex) onIndexChanged(index);
    };
    carousel?.on('select', report);
    return () => void carousel?.off('select', report);
  }, [carousel, currentIndex, onIndexChanged]);

  const list = useRef<HTMLUListElement>(null);
  useGlidingHeight(list, currentIndex);

  const pages = Children.toArray(children);
  // What can't be seen can't be reached either.
  const reach = pageShare < 1 ? 1 : 0;
  return (
    <div className={css.carousel}>
      <div ref={viewport} className={css.viewport} data-follows-height={followsHeight}>
        <ul ref={list} className={css.pages} style={{ '--share': pageShare } as CSSProperties} aria-label={label}>
          {pages.map((page, index) => (
            <li
              // biome-ignore lint/suspicious/noArrayIndexKey: the page in it has a key of its own
              key={index}
              className={css.page}
              data-current={index === currentIndex}
              inert={Math.abs(index - currentIndex) > reach}
            >
              {(!followsHeight || Math.abs(index - currentIndex) <= 1) && page}
            </li>
          ))}
        </ul>
      </div>
      {pages.length > 1 && !hideDots && (
        <PageDots count={pages.length} currentIndex={currentIndex} label={label} onIndexChanged={onIndexChanged} />
      )}
    </div>
  );
}
