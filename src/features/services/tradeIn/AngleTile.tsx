/*
 * Draws one tile of the trade-in photo grid and handles its taps. The tile holds no photo itself:
 * it finds the one for its angle in the attachments bloc and sends picked and deleted photos back
 * as events. A tap on an empty tile opens the picker, a tap on a filled one the preview, whose
 * answer may lead to a retake or a deletion.
 */
import { choosePhoto, openPhotoPreview } from '#blocks/photos/choosePhoto.ts';
import { useHolder } from '#core/useHolder.ts';
import { AppThemeTypes, AttachmentType, PreviewPageAction } from '#data/models/enumerations.ts';
import type { TradeInImageUpload, TradeInPhoto } from '#data/models/tradeIn.ts';
import { get } from '#frame/locator.ts';
import type { TextKey } from '#l10n/texts.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import { usePhotoCheck } from '#ui/controls/pictures/usePhotoCheck.ts';
import { AppThemeCubit } from '#ui/theme/AppThemeCubit.ts';
import css from './AngleTile.module.css';
import type { TradeInAttachmentsBloc } from './TradeInAttachmentsBloc.ts';

interface AngleTileProps {
  angle: TradeInImageUpload;
  attachments: TradeInAttachmentsBloc;
}

/** One side of the vehicle: its outline, or the photo of it. */
export function AngleTile({ angle, attachments }: AngleTileProps) {
  const { text } = useTexts();
  const shape = useHolder(get(AppThemeCubit), look => shapes[look]);
  const taken = useHolder(attachments, ({ media }) => media.photos.find(photo => photo.angle === angle));
  const { isShowable, onError } = usePhotoCheck(taken?.photo.url);
  // The angle and the shape are parts of a file name: front_side in the vesmar look gives
  // ic_front_side_Vesmar.svg. Renaming either value needs a matching asset.
  const outline: AssetPath = `assets/images/icons/trade_in/ic_${angle}_${shape}.svg`;

  const take = async () => {
    const photo = await choosePhoto({ kind: AttachmentType.attachments, overlayImage: outline });
    if (photo) attachments.add({ type: 'TradeInPhotoPickedEvent', angle, photo });
  };
  const check = async (photo: TradeInPhoto) => {
    const answer = await openPhotoPreview({ photo: photo.photo, compactActions: true });
    // A retake deletes nothing first. The bloc swaps the photo only once the new one is uploaded,
    // so a cancelled picker leaves the old one in place.
    if (answer?.action === PreviewPageAction.retake) await take();
    if (answer?.action === PreviewPageAction.delete) attachments.add({ type: 'TradeInPhotoDeletedEvent', photo });
  };
  // There are three appearances: the photo, the outline with a plus when nothing is taken, and the
  // outline with a tick when a photo exists but can't be shown.
  return (
    <PlainButton
      className={css.tile}
      aria-label={`${text(taken ? 'previewPhoto' : 'add')}: ${text(labels[angle])}`}
      onTap={() => void (taken ? check(taken) : take())}
    >
      {taken && isShowable ? (
        <img className={css.photo} src={taken.photo.url} alt="" draggable={false} onError={onError} />
      ) : (
        <>
          <Icon
            path={taken ? 'assets/images/ic_green_tick.svg' : 'assets/images/icons/shared/ic_plus_square.svg'}
            size={16}
            className={css.sign}
          />
          <Icon path={outline} className={css.outline} />
          <span className={css.label}>{text(labels[angle])}</span>
        </>
      )}
    </PlainButton>
  );
}

/**
 * The Record type demands a label for each angle, so a new angle doesn't compile until it has one
 * here.
 */
const labels: Readonly<Record<TradeInImageUpload, TextKey>> = {
  front_side: 'frontSide',
  left_angle: 'leftAngle',
  left_side: 'leftSide',
  rear_side: 'rearSide',
  right_side: 'rightSide',
  right_angle: 'rightAngle',
  dashboard: 'dashboard',
  front_seat: 'frontSeats',
  rear_seat: 'rearSeats',
};

/** As whose vehicle it is drawn in each look. */
const shapes = {
  [AppThemeTypes.vesmar]: 'Vesmar',
  [AppThemeTypes.quenmoor]: 'svx',
  [AppThemeTypes.strataveil]: 'svx',
  [AppThemeTypes.tiravon]: 'tiravon',
  [AppThemeTypes.bastrel]: 'bastrel',
} as const;
