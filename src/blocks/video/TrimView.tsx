/*
 * Shows a new video with a player and a trim bar, and hands over the chosen clip as a file. The
 * cubit holds the length, the clip and the progress of the writing; the view sends it the moves of
 * the handles and draws what it emits. The player is steered through a ref, both by the hook that
 * keeps playback within the clip and by the view itself, which pauses it when an edge moves or the
 * writing starts. Confirming writes the clip and calls onDone, while going back asks first.
 */
import { type RefObject, useRef, useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { Clip } from '#platform/videos.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { ProgressLine } from '#ui/controls/ProgressLine.tsx';
import { confirmDiscardChanges } from '#ui/dialogs/confirmDiscardChanges.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { TrimBar } from './TrimBar.tsx';
import type { TrimCubit } from './TrimCubit.ts';
import css from './TrimView.module.css';
import { VideoFileView } from './VideoFileView.tsx';

interface TrimViewProps {
  trim: TrimCubit;
  video: File;
  onDone: (clip: File) => void;
}

/** Has the user choose the part of a new video that he wants to keep. */
export function TrimView({ trim, video, onDone }: TrimViewProps) {
  const { text, spoken } = useTexts();
  const { length, clip, progress } = useHolder(trim);
  const player = useRef<HTMLVideoElement>(null);
  const { isPlaying, toggle, events } = usePlayer(player, clip);

  const moveEdge = (edge: keyof Clip, to: number) => {
    trim.moveEdge(edge, to);
    // Paused before the jump, so that the picture stays at the edge instead of playing on from it.
    player.current?.pause();
    // Shows where the clip will begin or end.
    if (player.current) player.current.currentTime = to;
  };
  const confirm = async () => {
    player.current?.pause();
    const file = await trim.write();
    // Closing the cubit aborts the writing, which makes write answer null. Without this check, a
    // user who has already left would be told that something went wrong.
    if (trim.isClosed) return;
    if (file) onDone(file);
    else showToastMessage(text('somethingWentWrong'));
  };
  // The progress switches the page between two states. While it is null, the confirm button shows;
  // during the writing a progress line takes its place, and the bar is inert so that the clip on
  // the screen stays the one being written. A length of 0, before loading or for a video that
  // can't be read, leaves out the bar.
  return (
    <BrandScaffold
      title={text('previewVideoTitle')}
      showBackButton
      onBack={() => void leave()}
      uncappedBody
      body={
        <div className={css.page}>
          <div className={css.screen}>
            <VideoFileView ref={player} video={video} {...events} />
            <PlainButton
              className={css.play}
              data-playing={isPlaying}
              aria-label={spoken(isPlaying ? 'pause' : 'play')}
              onTap={toggle}
            >
              <Icon path={isPlaying ? 'assets/images/ic_pause.svg' : 'assets/images/ic_play.svg'} size={56} />
            </PlainButton>
          </div>
          <div inert={progress !== null}>
            {length > 0 && <TrimBar video={video} length={length} clip={clip} onMoved={moveEdge} />}
          </div>
        </div>
      }
      bottomPanel={
        progress === null ? (
          <BottomActionPanel primaryText={text('confirm')} onPrimary={() => void confirm()} />
        ) : (
          <BottomActionPanel content={<ProgressLine value={progress} />} />
        )
      }
    />
  );
}

/**
 * Closes without a result, which the opener takes as no clip chosen.
 */
async function leave(): Promise<void> {
  if (await confirmDiscardChanges(text('cancelUploadTitle'))) get(NavigationService).popIfPossible();
}

/** Plays the clip alone. */
function usePlayer(player: RefObject<HTMLVideoElement | null>, { start, end }: Clip) {
  // Follows the events of the video element rather than the taps, so the button is also right
  // after a pause that came from a moved edge or the end of the clip.
  const [isPlaying, setPlaying] = useState(false);
  const toggle = () => {
    const video = player.current;
    if (!video) return;
    if (!video.paused) {
      video.pause();
      return;
    }
    // A player that is sent to the end stops a little before it.
    if (video.currentTime < start || video.currentTime > end - 0.1) video.currentTime = start;
    void video.play();
  };
  const events = {
    onPlay: () => setPlaying(true),
    onPause: () => setPlaying(false),
    // The browser reports the time only now and then during playback, so the video may run
    // slightly past the end before it pauses.
    onTimeUpdate: () => {
      if (player.current && !player.current.paused && player.current.currentTime >= end) player.current.pause();
    },
  };
  return { isPlaying, toggle, events };
}
