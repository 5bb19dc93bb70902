/*
 * Lays a veil with a hole over its pages and walks the user through the marks that the shared
 * `tour` holds. An emission of marks mounts `RunningTour`, which keeps the step; `usePlaceOf`
 * finds the place, and the hole and the card are both drawn from its answer. That answer lags
 * behind the step while a page opens, so the drawing goes by `place.mark`, not by `mark`. Ending
 * the tour empties the marks, which unmounts it all.
 */
import { type ReactNode, useEffect, useId, useLayoutEffect, useRef, useState } from 'react';
import type { Box, Size } from '#core/geometry.ts';
import { useHolder } from '#core/useHolder.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { DividerLine } from '#ui/controls/cards/DividerLine.tsx';
import { DialogActionButtons } from '#ui/dialogs/TitledDialog.tsx';
import { pathAround, placeCard } from './placement.ts';
import css from './TourStage.module.css';
import { type CoachMark, findTarget, tour } from './tour.ts';
import { usePlaceOf } from './usePlaceOf.ts';

/** Pages that a tour leads through. While it runs, they can only be looked at. */
export function TourStage({ children }: { children: ReactNode }) {
  const marks = useHolder(tour);
  const isRunning = marks.length > 0;
  // With no tour running this settles nothing: the answer is then the initial empty function or a
  // promise already resolved.
  useEffect(() => () => tour.end('interrupted'), []);
  return (
    <>
      <div className={css.stage} inert={isRunning}>
        {children}
      </div>
      {isRunning && <RunningTour marks={marks} />}
    </>
  );
}

function RunningTour({ marks }: { marks: readonly CoachMark[] }) {
  const [step, setStep] = useState(0);
  const mark = marks[step] as CoachMark;
  // `usePlaceOf` may report a missing place in several frames, with the step of the render that
  // began the search. A plain value lands on the same step each time; an updater would skip marks.
  const goOn = () => (step === marks.length - 1 ? tour.end('finished') : setStep(step + 1));
  const place = usePlaceOf(mark, goOn);
  // The keyboard goes on where the tour has ended; before that, the pages don't take the focus.
  useEffect(() => () => focusOn(mark.target), [mark]);
  // Null until the first place is found; the veil then covers everything and there is no card.
  const hole = place && holeFor(place.mark, place.box);
  const clipPath = hole ? pathAround(hole, hole.radius, place.screen) : undefined;
  return (
    <div className={css.layer}>
      <div className={css.veil} style={{ clipPath }} />
      {hole && (
        <CoachCard
          key={place.mark.target}
          mark={place.mark}
          hole={hole}
          screen={place.screen}
          isLast={place.mark === marks.at(-1)}
          // The card stays while the next place is on its way.
          onNext={() => place.mark === mark && goOn()}
        />
      )}
    </div>
  );
}

/** Holds the whole place and a little more. */
function holeFor({ isRound }: CoachMark, { x, y, width, height }: Box): Box & { radius: number } {
  if (!isRound) return { x: x - 8, y: y - 8, width: width + 16, height: height + 16, radius: 12 };
  // A place of 40 by 30 at (10, 10) gets radius 25, so a hole of 50 by 50 at (5, 0) around the
  // same centre.
  const radius = Math.max(width, height) / 2 + 5;
  return { x: x + width / 2 - radius, y: y + height / 2 - radius, width: 2 * radius, height: 2 * radius, radius };
}

interface CoachCardProps {
  mark: CoachMark;
  hole: Box;
  screen: Size;
  isLast: boolean;
  onNext: () => void;
}

function CoachCard({ mark, hole, screen, isLast, onNext }: CoachCardProps) {
  const { text, upper } = useTexts();
  const id = useId();
  const card = useRef<HTMLDialogElement>(null);
  // Without dependencies, since new texts can change the card's size, too; measured and moved
  // before the browser paints.
  useLayoutEffect(() => {
    if (!card.current) return;
    const { offsetWidth: width, offsetHeight: height, style } = card.current;
    const { x, y } = placeCard({ width, height }, hole, screen);
    style.translate = `${x}px ${y}px`;
  });
  // Each card is read out as it comes.
  useEffect(() => card.current?.focus(), []);
  return (
    <dialog
      ref={card}
      open
      className={css.card}
      aria-labelledby={`${id}title`}
      aria-describedby={`${id}description`}
      tabIndex={-1}
    >
      <h2 id={`${id}title`} className={css.title}>
        {upper(mark.title)}
      </h2>
      <p id={`${id}description`} className={css.description}>
        {mark.description}
      </p>
      <DividerLine />
      <DialogActionButtons
        isHorizontal
        showSecondary
        secondaryText={text('skipBtn')}
        onSecondary={() => tour.end('skipped')}
        primaryText={text(isLast ? 'finishButtonText' : 'btnNext')}
        onPrimary={onNext}
      />
    </dialog>
  );
}

function focusOn(target: string): void {
  const place = findTarget(target);
  const button = place?.matches('button') ? place : place?.querySelector('button');
  if (button instanceof HTMLElement) button.focus({ preventScroll: true });
}
