/*
 * Plays an outside video in a web frame over its still, on a page of its own. The code from the
 * route gives both the player's address and the still's, while the link only helps to decide the
 * orientation. The page holds whether playing has failed and shows either the player or a notice.
 * The inner component owns the frame: it opens it when mounted, closes it when unmounted and
 * reports a failure upwards.
 */
import { useEffect, useRef, useState } from 'react';
import { textAboutApp } from '#frame/brandTexts.ts';
import type { OutsideVideo } from '#frame/navigation/routeArgs.ts';
import { page } from '#frame/navigation/routes.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { openWebFrame } from '#platform/openWebFrame.ts';
import { limitOrientation } from '#platform/orientation.ts';
import type { WebFrame } from '#platform/webFrame.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { CloseIconButton } from '#ui/controls/IconButtons.tsx';
import { LoadingLine } from '#ui/controls/LoadingLine.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { useIsOnTop } from '#ui/pages/useIsOnTop.ts';
import { useStatusBarStyle } from '#ui/theme/statusBar.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { isShortsLink, videoPlayerUrl, videoThumbnailUrl } from './outsideVideos.ts';
import css from './VideoFullScreenPage.module.css';

export default page('/videoFullScreen', { view: VideoFullScreenPage });

/** Plays a video of the outside video service. */
function VideoFullScreenPage({ args: { code, link } }: { args: OutsideVideo }) {
  const { text } = useTexts();
  const { isNarrowScreen } = useLayout();
  // Only a Shorts link on a narrow screen holds the page in portrait; otherwise any orientation
  // will do.
  const isUpright = isShortsLink(link) && isNarrowScreen;
  const player = videoPlayerUrl(code);
  // A code of the wrong form gives no address, so the page starts with the notice. It then offers
  // no new try, since that would change nothing.
  const [hasFailed, setFailed] = useState(player === null);
  useStatusBarStyle('--brand-dark', true);
  useEffect(() => limitOrientation(isUpright ? 'portrait' : 'any'), [isUpright]);

  // A failure unmounts the player and thereby closes its frame. Trying again clears the flag,
  // which mounts a new player with a new frame that loads from the start.
  return (
    <main className={css.page}>
      <div className={css.bar}>
        <CloseIconButton color="#fff" />
      </div>
      <div className={css.player}>
        <NetworkSvgImage url={videoThumbnailUrl(code)} fit="contain" placeholder={false} className={css.still} />
        {player && !hasFailed ? (
          <OutsidePlayer address={player} onFailed={() => setFailed(true)} />
        ) : (
          <div className={css.notice} role="alert">
            <p>{text('videoCannotBePlayed')}</p>
            {player && (
              <>
                <p>{textAboutApp('noInternetMessage')}</p>
                <SecondaryButton label={text('tryAgain')} onPressed={() => setFailed(false)} />
              </>
            )}
          </div>
        )}
      </div>
    </main>
  );
}

function OutsidePlayer({ address, onFailed }: { address: string; onFailed: () => void }) {
  const place = useRef<HTMLDivElement>(null);
  const player = useRef<WebFrame>(null);
  // Until the frame reports that it has finished, its place is marked as hidden and the loading
  // line shows.
  const [isLoading, setLoading] = useState(true);
  const isOnTop = useIsOnTop();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page plays one video
  useEffect(() => {
    if (!place.current) return;
    const ignore = () => undefined;
    // The frame's other events have no part in playing a single video, so they get handlers that
    // do nothing.
    const ignored = { onClosed: ignore, onAddress: ignore, onHistory: ignore, onMessage: ignore };
    const events = { ...ignored, onFailed, onFinished: () => setLoading(false) };
    const frame = openWebFrame(place.current, events, 'black');
    frame.load(address);
    player.current = frame;
    return () => frame.close();
  }, []);
  // Has to stand after the effect that opens the frame: effects run in their order, so the ref is
  // already filled on the first run. From then on the frame is set aside whenever another page
  // lies on top.
  useEffect(() => player.current?.setAside(!isOnTop), [isOnTop]);
  return (
    <>
      <div ref={place} className={css.frame} data-hidden={isLoading} />
      {isLoading && <LoadingLine />}
    </>
  );
}
