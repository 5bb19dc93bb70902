import { useEffect, useState } from 'react';
import { textAboutApp } from '#frame/brandTexts.ts';
import type { OutsideVideo } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { canReach } from '#platform/connection.ts';
import { limitOrientation } from '#platform/orientation.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { Spinner } from '#ui/controls/Spinner.tsx';
import { useStatusBarStyle } from '#ui/theme/statusBar.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { isShortsLink, videoPlayerUrl, videoThumbnailUrl } from './outsideVideos.ts';
import css from './VideoFullScreenPage.module.css';

export default page('/videoFullScreen', { view: VideoFullScreenPage });

/** Plays a video of the outside video service. */
function VideoFullScreenPage({ args: { code, link } }: { args: OutsideVideo }) {
  const { text } = useTexts();
  const { isNarrowScreen } = useLayout();
  const isUpright = isShortsLink(link) && isNarrowScreen;
  const player = videoPlayerUrl(code);
  const { isReachable, tryAgain } = useReach(player);
  useStatusBarStyle('--brand-dark', true);
  useEffect(() => limitOrientation(isUpright ? 'portrait' : 'any'), [isUpright]);

  return (
    <main className={css.page}>
      <div className={css.bar}>
        <CloseIconButton color="#fff" />
      </div>
      {player && isReachable ? (
        <iframe
          className={css.player}
          src={player}
          title={text('videos')}
          allow="autoplay; fullscreen; encrypted-media; picture-in-picture"
          sandbox="allow-scripts allow-same-origin allow-popups allow-presentation"
        />
      ) : (
        <div className={css.player}>
          <NetworkSvgImage url={videoThumbnailUrl(code)} fit="contain" className={css.still} />
          {isReachable === null ? (
            <Spinner />
          ) : (
            <div className={css.notice} role="alert">
              <p>{text('videoCannotBePlayed')}</p>
              {player && (
                <>
                  <p>{textAboutApp('noInternetMessage')}</p>
                  <SecondaryButton label={text('tryAgain')} onPressed={tryAgain} />
                </>
              )}
            </div>
          )}
        </div>
      )}
    </main>
  );
}

/** Null until it is known whether the service answers. */
function useReach(address: string | null) {
  const [isReachable, setReachable] = useState<boolean | null>(null);
  const check = async () => {
    setReachable(null);
    setReachable(address !== null && (await canReach(address)));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page plays one video
  useEffect(() => void check(), [address]);
  return { isReachable, tryAgain: () => void check() };
}
