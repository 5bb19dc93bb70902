/*
 * Lets the user set both ends of a clip with two range inputs along a strip of stills. The clip
 * belongs to the parent: a move is reported through onMoved, and the handles then stand where the
 * clip that comes back as a prop puts them, which may not be where they were dragged. The stills
 * are added to the strip outside React's rendering.
 */
import { type CSSProperties, useEffect, useRef } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { type Clip, videoStills } from '#platform/videos.ts';
import { timeText } from './clip.ts';
import css from './TrimBar.module.css';

interface TrimBarProps {
  video: File;
  length: number;
  clip: Clip;
  onMoved: (edge: keyof Clip, to: number) => void;
}

/** The video as a strip of film, between whose two handles lies the clip. */
export function TrimBar({ video, length, clip, onMoved }: TrimBarProps) {
  const { spoken } = useTexts();
  const film = useFilm(video);
  const handle = (edge: keyof Clip, label: string) => (
    <input
      type="range"
      max={length}
      step="any"
      value={clip[edge]}
      aria-label={label}
      aria-valuetext={timeText(clip[edge])}
      onChange={({ target }) => onMoved(edge, target.valueAsNumber)}
    />
  );
  // The styles get the edges as fractions of the length: 10 to 40 of 100 seconds become 0.1 and
  // 0.4. The length must be above 0 for this division.
  return (
    <div className={css.bar} style={{ '--from': clip.start / length, '--to': clip.end / length } as CSSProperties}>
      <div className={css.strip}>
        <div ref={film} className={css.film} />
        <div className={css.clip} />
      </div>
      {handle('start', spoken('clipStart'))}
      {handle('end', spoken('clipEnd'))}
      <p className={css.times}>
        <span>{timeText(clip.start)}</span>
        <span>{timeText(clip.end)}</span>
      </p>
    </div>
  );
}

function useFilm(video: File) {
  const film = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const strip = film.current;
    let isWanted = true;
    const show = async () => {
      for await (const still of videoStills(video, 10, 112)) {
        // Keeps a still that arrives late out of a strip that has been cleared, and ends the loop
        // so that no more are asked for.
        if (!isWanted) return;
        strip?.append(still);
      }
    };
    // Without pictures the handles still do.
    void show().catch(() => undefined);
    return () => {
      isWanted = false;
      // React doesn't know of the appended stills, so they are removed by hand before another
      // video fills the same strip.
      strip?.replaceChildren();
    };
  }, [video]);
  return film;
}
