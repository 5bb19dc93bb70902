/*
 * Shows the tour card and, below it, the tutorial videos that the cubit has loaded. Opening the
 * page starts a load and logs the view without waiting for the outcome. The tour card is drawn
 * whatever becomes of the load, while the videos take the place of the status view once there is
 * content. The retry button calls the same load again.
 */
import { VideoCard } from '#blocks/video/VideoCard.tsx';
import { useHolder } from '#core/useHolder.ts';
import type { FeatureVideo } from '#data/models/guide.ts';
import { GuidesRepository } from '#features/vehicles/GuidesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { page } from '#frame/navigation/routes.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CardStrip } from '#ui/controls/lists/CardStrip.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { TitledSection } from '#ui/controls/lists/TitledSection.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadStatusView } from '#ui/pages/LoadStatusView.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { TourCard } from './TourCard.tsx';
import { TutorialVideosCubit } from './TutorialVideosCubit.ts';

export default page('/settings/tutorial_help', {
  holders: () => ({ tutorials: new TutorialVideosCubit(get(GuidesRepository), get(UserDataCubit)) }),
  start: ({ tutorials }) => {
    void tutorials.load();
    get(AnalyticsService).executeEvent('helpTutorialScreenViewed');
  },
  view: HelpTutorialsPage,
});

function HelpTutorialsPage({ tutorials }: { tutorials: TutorialVideosCubit }) {
  const { text } = useTexts();
  // The view goes by the content and not by the status. An empty list is truthy, so it reaches
  // TutorialVideos, which then draws nothing; the status view is for the time when there is no
  // list at all.
  const { content, status, message } = useHolder(tutorials);
  return (
    <BrandScaffold
      title={text('tutorialSettingsTitle')}
      showBackButton
      uncappedBody
      scrollBody={
        <div className="column32">
          <TourCard />
          {content ? (
            <TutorialVideos videos={content} />
          ) : (
            <LoadStatusView status={status} message={message} onTryAgain={() => void tutorials.load()} />
          )}
        </div>
      }
    />
  );
}

/** The same videos are filmed twice: for the hand, and for a wide screen. */
function TutorialVideos({ videos }: { videos: readonly FeatureVideo[] }) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  if (!videos.length) return null;
  // Each entry carries two films under one id and title. The layout picks the pair of code and
  // link, and both pairs are passed under the same two names, so the card need not know that there
  // is another film.
  const cards = videos.map(({ id, title, ...video }) => (
    <VideoCard
      key={id}
      video={
        isCompactLayout
          ? { title, youtube_code: video.phone_youtube_code, link: video.phone_link }
          : { title, youtube_code: video.tablet_youtube_code, link: video.tablet_link }
      }
    />
  ));
  // The same flag picks the films and their arrangement, so the strip gets the phone films and the
  // grid the tablet ones.
  return (
    <TitledSection title={text('tutorialVideosTitle')} upperCaseTitle>
      {isCompactLayout ? <CardStrip>{cards}</CardStrip> : <ItemList layout="grid">{cards}</ItemList>}
    </TitledSection>
  );
}
