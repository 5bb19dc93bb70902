/*
 * Shows a featured app as a carousel of slides with one button below that opens the app or its
 * store. The route hands over the app, a bloc is built around it, and two events then fetch the
 * full record and look for the app on the phone. The view draws whatever state the bloc holds and
 * sends events back to it; only the slide position and the folding of descriptions are kept in the
 * components.
 */
import { useState } from 'react';
import { upperCaseName } from '#core/upperCase.ts';
import { useHolder } from '#core/useHolder.ts';
import type { ImageBannerRecord } from '#data/models/banner.ts';
import type { FeaturedAppKey } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { brandAssets } from '#ui/assets/brandAssets.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { Carousel } from '#ui/controls/lists/Carousel.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { ExpandableRow } from '#ui/controls/rows/ExpandableRow.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { HtmlTextView } from '#ui/html/HtmlTextView.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { type Layout, valueByScreenSize } from '#ui/theme/layout.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { FeaturedAppDetailsBloc } from './FeaturedAppDetailsBloc.ts';
import css from './FeaturedAppPage.module.css';
import { FeaturedAppsRepository } from './FeaturedAppsRepository.ts';

export default page('/home/featuredApp', {
  // The route's argument is the app itself, so the title, and any slides it brings, can be drawn
  // before the backend has answered.
  holders: app => ({
    details: new FeaturedAppDetailsBloc(app, get(FeaturedAppsRepository), get(AnalyticsService)),
  }),
  // The second event settles the button's text: isInstalled starts as false, so the button names
  // the store until the check finds the app.
  start: ({ details }) => {
    details.add({ type: 'LoadFeaturedAppEvent' });
    details.add({ type: 'CheckAppInstalledEvent' });
  },
  view: FeaturedAppPage,
});

/** What another app can do for the user, and the way to it. */
function FeaturedAppPage({ details }: { details: FeaturedAppDetailsBloc }) {
  const { text } = useTexts();
  const { app, status, message, isInstalled } = useHolder(details);
  const [index, setIndex] = useState(0);
  // Slides that came with the route show while the fetch is still running, and they stay if it
  // fails. The status, the error message and the way to try again appear only as long as there are
  // no slides.
  const slides = app.app_details ?? [];
  const title = app.title ?? '';
  return (
    <BrandScaffold
      title={upperCaseName(title)}
      showBackButton
      bodyMaxWidth={1000}
      scrollBody={
        slides.length ? (
          <Carousel label={title} currentIndex={index} onIndexChanged={setIndex}>
            {slides.map(slide => (
              <FeaturedAppSlide key={slide.id} slide={slide} appKey={app.app_key} />
            ))}
          </Carousel>
        ) : (
          <LoadStatusView
            status={status}
            message={message}
            onTryAgain={() => details.add({ type: 'LoadFeaturedAppEvent' })}
          />
        )
      }
      bottomPanel={
        <BottomActionPanel
          isPlain
          primaryText={text(isInstalled ? 'goToAppButttonText' : 'goToStoreButtonText')}
          onPrimary={() => details.add({ type: 'OpenFeaturedAppEvent' })}
        />
      }
    />
  );
}

function FeaturedAppSlide({ slide, appKey }: { slide: ImageBannerRecord; appKey: FeaturedAppKey }) {
  const { upper } = useTexts();
  const layout = useLayout();
  // Kept per slide, since slides are keyed by their id: unfolding one description leaves the
  // others folded. It matters in the compact layout alone; the wide one shows the description in
  // full.
  const [isExpanded, setIsExpanded] = useState(false);
  const title = upper(slide.title ?? '');
  const description = <HtmlTextView html={slide.description ?? ''} />;
  const own = <Icon path={ownPictures[appKey]} className={css.ownPicture} />;
  return (
    <article className={css.slide}>
      <NetworkSvgImage url={pictureOf(slide, layout)} fit="cover" className={css.picture} placeholder={own} />
      {layout.isCompactLayout ? (
        <RoundedBox padded>
          <ExpandableRow title={title} isExpanded={isExpanded} onToggled={setIsExpanded}>
            {description}
          </ExpandableRow>
        </RoundedBox>
      ) : (
        <div className="column12">
          <BidiText as="h2" className={css.title}>
            {title}
          </BidiText>
          {description}
        </div>
      )}
    </article>
  );
}

/**
 * The three addresses are separate crops from the backend, and the layout decides which one is
 * handed to the image. A change of layout, such as turning a tablet, can therefore change the
 * picture.
 */
const pictureOf = (slide: ImageBannerRecord, layout: Layout) =>
  valueByScreenSize(layout, {
    phone: slide.phone_image_url,
    large: slide.tablet_image_url,
    portraitTablet: slide.tablet_portrait_image_url,
  });

/** The app's, for where the backend's can't be had. */
const ownPictures: Readonly<Record<FeaturedAppKey, AssetPath>> = {
  remote: brandAssets.remoteApp,
  vIrava: brandAssets.guideApp,
  zovir: 'assets/images/featured_apps/zovir.png',
  unknown: 'assets/images/featured_apps/zovir.png',
};
