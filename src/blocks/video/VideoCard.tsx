/*
 * Shows a video's still and title as one card that opens the full-screen player when tapped. The
 * still's address is made from the video's code and is null when the code doesn't have the right
 * form. The card can be tapped even then, and the player's page says that the video can't be
 * played.
 */
import type { VideoItem } from '#data/models/vehicleModel.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { NetworkSvgImage } from '#ui/controls/pictures/NetworkSvgImage.tsx';
import { openVideo } from './openVideo.ts';
import { videoThumbnailUrl } from './outsideVideos.ts';
import css from './VideoCard.module.css';

interface VideoCardProps {
  video: Pick<VideoItem, 'title' | 'youtube_code' | 'link'>;
  /** Hears of the tap that plays it. */
  onPlayed?: () => void;
}

/** A video of the outside video service, with its still. */
export function VideoCard({ video: { title, youtube_code: code, link }, onPlayed }: VideoCardProps) {
  const play = () => {
    // Called before the player opens, because the promise of openVideo resolves only once the user
    // has closed it.
    onPlayed?.();
    void openVideo({ code, link });
  };
  return (
    <RoundedBox onTap={play} clip className={css.card}>
      <span className={css.picture}>
        <NetworkSvgImage url={videoThumbnailUrl(code)} fit="cover" />
        <Icon path="assets/images/ic_play.svg" size={48} color="#fff" className={css.play} />
      </span>
      <span className={css.title}>{title}</span>
    </RoundedBox>
  );
}
