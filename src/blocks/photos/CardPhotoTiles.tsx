/*
 * Draws a tile for the front and one for the back of the card, and keeps no photo itself: each
 * change goes to onChanged as a whole new pair, and the tiles follow once the parent passes it
 * back in. A tap on an empty side leads straight to choosing a photo. A tap on a filled side opens
 * its preview first, whose answer decides whether the photo is taken anew, removed or left alone.
 */
import { PreviewPageAction } from '#data/models/enumerations.ts';
import type { Photo } from '#data/models/photo.ts';
import { text } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { ErrorMessageView } from '#ui/controls/ErrorMessageView.tsx';
import { PhotoSideTile } from '#ui/controls/pictures/PhotoSideTile.tsx';
import css from './CardPhotoTiles.module.css';
import { choosePhoto, openPhotoPreview } from './choosePhoto.ts';

/** Both sides of a vehicle's registration card. */
export interface CardPhotos {
  readonly front: Photo | null;
  readonly back: Photo | null;
}

interface CardPhotoTilesProps {
  photos: CardPhotos;
  onChanged: (photos: CardPhotos) => void;
  errorText?: string | null;
  isDisabled?: boolean;
}

/** Has the user photograph his registration card. */
export function CardPhotoTiles({ photos, onChanged, errorText, isDisabled }: CardPhotoTilesProps) {
  const texts = useTexts();
  const add = async (side: keyof CardPhotos) => {
    const photo = await choosePhoto({ kind: side }, text('uploadRegistrationCardTitle'));
    // Giving up answers undefined and changes nothing, so the old photo survives a retake that is
    // broken off halfway.
    if (photo) onChanged({ ...photos, [side]: photo });
  };
  const check = async (side: keyof CardPhotos, photo: Photo) => {
    const answer = await openPhotoPreview({ photo, kind: side, compactActions: true });
    // A retake asks again for camera or gallery, as add does for an empty side. Leaving the
    // preview without an answer matches neither line and keeps the photo.
    if (answer?.action === PreviewPageAction.retake) await add(side);
    if (answer?.action === PreviewPageAction.delete) onChanged({ ...photos, [side]: null });
  };
  const tile = (side: keyof CardPhotos, label: string, fullName: string) => {
    const photo = photos[side];
    return (
      <PhotoSideTile
        label={label}
        fullName={fullName}
        photo={photo?.url ?? null}
        onTap={() => void (photo ? check(side, photo) : add(side))}
      />
    );
  };
  return (
    <div data-error={Boolean(errorText)}>
      <div className={css.tiles} inert={isDisabled}>
        {tile('front', texts.text('labelFront'), texts.text('registrationCardFront'))}
        {tile('back', texts.text('labelBack'), texts.text('registrationCardBack'))}
      </div>
      <div role="alert">{errorText && <ErrorMessageView message={errorText} />}</div>
    </div>
  );
}
