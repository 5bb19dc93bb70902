/*
 * Shows banners as a looping carousel with a progress bar for each. No timer runs here: the end of
 * the current bar's animation moves the carousel on, the carousel reports its new position to the
 * parent, and the parent's currentIndex starts the next bar. A swipe or a tap on a bar enters the
 * same circle at the carousel.
 */
import useEmblaCarousel from 'embla-carousel-react';
import { useEffect, useState } from 'react';
import type { HomeItem } from '#data/models/banner.ts';
import { isRightToLeft } from '#l10n/locales.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { type Layout, valueByScreenSize } from '#ui/theme/layout.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import css from './BannerStory.module.css';

interface BannerStoryProps {
  banners: readonly HomeItem[];
  /**
   * Owned by the parent. It must follow what onBannerShown reports, or the bars and the pictures
   * drift apart.
   */
  currentIndex: number;
  /**
   * Should keep its identity between renders, as the effect that listens to the carousel depends
   * on it. PreLoginPage hands in a state setter, which does.
   */
  onBannerShown: (index: number) => void;
}

/** Plays the banners one after another. Holding stops the story, swiping chooses a banner. */
export default function BannerStory({ banners, currentIndex, onBannerShown }: BannerStoryProps) {
  const { locale } = useTexts();
  const layout = useLayout();
  // Reaches the stylesheet as data-held. Leaving or cancelling ends the hold too, since no
  // pointerup may follow in the viewport.
  const [isHeld, setHeld] = useState(false);
  // With loop, the step after the last banner leads to the first: of three, index 2 is followed by
  // 0, and only the first bar is left filled.
  const [viewport, carousel] = useEmblaCarousel({
    loop: true,
    duration: 20,
    direction: isRightToLeft(locale) ? 'rtl' : 'ltr',
  });
  // The banner that slides away keeps its picture where it is until it is out of sight.
  const [settledIndex, setSettledIndex] = useState(0);
  useEffect(() => {
    const report = () => onBannerShown(carousel?.selectedScrollSnap() ?? 0);
    // 'select' comes as soon as a banner is chosen, before it has arrived. 'reInit' is reported
    // too, because the position may differ after the carousel was set up again.
    carousel?.on('select', report).on('reInit', report);
    // Lags behind currentIndex during a slide. On the way from 0 to 1 both banners have
    // data-moving; once settled, only 1 has it.
    carousel?.on('settle', () => setSettledIndex(carousel.selectedScrollSnap()));
  }, [carousel, onBannerShown]);

  // With index 1 of three, the first bar is full, the second is filling and the third is empty. A
  // single banner has no bars, so nothing moves it on.
  return (
    <div className={css.story} data-held={isHeld} data-single={banners.length === 1}>
      <div
        ref={viewport}
        className={css.viewport}
        onPointerDown={() => setHeld(true)}
        onPointerUp={() => setHeld(false)}
        onPointerCancel={() => setHeld(false)}
        onPointerLeave={() => setHeld(false)}
      >
        <div className={css.banners}>
          {banners.map((banner, index) => (
            <div key={banner.id} className={css.banner} data-moving={index === currentIndex || index === settledIndex}>
              <NetworkSvgImage
                url={pictureOf(banner, layout)}
                fit="cover"
                className={css.picture}
                placeholder={false}
              />
            </div>
          ))}
        </div>
      </div>
      {banners.length > 1 && (
        <div className={css.progress}>
          {banners.map((banner, index) => (
            <PlainButton
              key={banner.id}
              className={css.segment}
              aria-label={banner.title}
              aria-current={index === currentIndex}
              onTap={() => carousel?.scrollTo(index)}
            >
              <span className={css.track}>
                {index <= currentIndex && (
                  <span
                    className={index < currentIndex ? css.full : css.filling}
                    onAnimationEnd={() => carousel?.scrollNext()}
                  />
                )}
              </span>
            </PlainButton>
          ))}
        </div>
      )}
    </div>
  );
}

/** The one for this screen, else any: without a picture the page is black. */
const pictureOf = ({ phoneImage, tabletImage, tabletPortraitImage }: HomeItem, layout: Layout) =>
  valueByScreenSize(layout, { phone: phoneImage, large: tabletImage, portraitTablet: tabletPortraitImage }) ||
  phoneImage ||
  tabletImage ||
  tabletPortraitImage;
