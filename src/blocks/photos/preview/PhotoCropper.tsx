/*
 * Opens a photo as a canvas, lets the user turn it and move a frame over it, and answers the
 * framed part as a new photo. The canvas, the frame and the chosen ratio are the whole state, and
 * the frame is measured in the canvas's own pixels, so it fits only the canvas it was made for.
 * Opening and turning therefore both go through show, which replaces the two together. A step that
 * fails gives a message and leaves through onDone without a photo.
 */
import { type CSSProperties, useEffect, useState } from 'react';
import type { Box } from '#core/geometry.ts';
import { type Photo, photoOf } from '#data/models/photo.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { cut, drawPhoto, jpegFile } from '#platform/pictures.ts';
import { ChoiceChipBar } from '#ui/controls/fields/ChoiceChipBar.tsx';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { BottomActionPanel, BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { CropFrame } from './CropFrame.tsx';
import { frameOfRatio } from './cropping.ts';
import css from './PhotoCropper.module.css';

interface PhotoCropperProps {
  photo: Photo;
  /** Called with the cropped photo, or with nothing when the user goes back. */
  onDone: (cropped?: Photo) => void;
}

/**
 * Width divided by height. Null lets the frame take any shape while it is resized. The chips
 * appear in the order of these keys.
 */
const ratios = { '1:1': 1, '3:2': 3 / 2, original: null, '4:3': 4 / 3, '16:9': 16 / 9 };
type Ratio = keyof typeof ratios;

/** Has the user turn a photo and choose the part to keep. */
export function PhotoCropper({ photo, onDone }: PhotoCropperProps) {
  const { spoken, text } = useTexts();
  const [picture, setPicture] = useState<HTMLCanvasElement | null>(null);
  // An empty box until the photo is open; the loading screen is shown in the meantime, so it is
  // never drawn or cut.
  const [frame, setFrame] = useState<Box>({ x: 0, y: 0, width: 0, height: 0 });
  const [ratio, setRatio] = useState<Ratio>('original');

  const show = (next: HTMLCanvasElement) => {
    setPicture(next);
    // A quarter turn makes 4000 by 3000 into 3000 by 4000, where the old frame could reach past
    // the edge. The frame starts afresh in the chosen ratio, and what the user had marked is given
    // up.
    setFrame(frameOfRatio(next, ratios[ratio]));
  };
  const refuse = () => {
    showToastMessage(text('photoUnreadable'));
    onDone();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a photo is opened once
  useEffect(() => void drawPhoto(photo.file).then(show, refuse), []);

  if (!picture) return <BrandScaffold title={text('resizePhoto')} showBackButton onBack={onDone} isLoading />;
  const choose = (next: Ratio) => {
    setRatio(next);
    // Takes the ratio from next, because the state still holds the former one until the next
    // render.
    setFrame(frameOfRatio(picture, ratios[next]));
  };
  // Each turn works on the canvas that is already turned, so two taps make 180 degrees.
  const turn = async () => show(cut(picture, { turn: 90 }));
  // The frame needs no scaling, being in the pixels of the picture that is cut. The new photo
  // keeps the source of the old one, so a cropped camera photo still counts as taken by the
  // camera.
  const finish = async () => onDone(photoOf(await jpegFile(cut(picture, { part: frame })), photo.source));
  return (
    <BrandScaffold
      title={text('resizePhoto')}
      showBackButton
      onBack={onDone}
      trailing={
        <IconButton
          icon="assets/images/ic_turn.svg"
          label={spoken('turnPhoto')}
          onTap={() => void turn().catch(refuse)}
        />
      }
      uncappedBody
      body={
        <div className={css.space}>
          <div className={css.stage} style={{ '--ratio': picture.width / picture.height } as CSSProperties}>
            <div ref={place => keepIn(place, picture)} className={css.picture} />
            <CropFrame frame={frame} picture={picture} ratio={ratios[ratio]} onChanged={setFrame} />
          </div>
        </div>
      }
      bottomPanel={
        <>
          <ChoiceChipBar
            className={css.ratios}
            options={(Object.keys(ratios) as Ratio[]).map(value => ({
              value,
              label: value === 'original' ? text('originalRatio') : value,
            }))}
            selected={ratio}
            onSelected={choose}
          />
          <BottomActionPanel isPlain primaryText={text('btnDone')} onPrimary={() => void finish().catch(refuse)} />
        </>
      }
    />
  );
}

/** In WebKit a canvas that is put in again stays blank. */
function keepIn(place: HTMLElement | null, picture: HTMLCanvasElement): void {
  // The ref is a new function on each render, so React calls it again with every move of the
  // frame, first with null and then with the element. Comparing the child leaves the same canvas
  // where it is and swaps it only after a turn.
  if (place && place.firstChild !== picture) place.replaceChildren(picture);
}
