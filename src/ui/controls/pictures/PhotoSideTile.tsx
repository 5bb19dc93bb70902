import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './PhotoSideTile.module.css';
import { usePhotoCheck } from './usePhotoCheck.ts';

interface PhotoSideTileProps {
  /** Names the side of the document, such as "Front". */
  label: string;
  /** Names it for whoever can't see what it belongs to. */
  fullName: string;
  /** Address of the photograph on this device, once there is one. */
  photo: string | null;
  onTap: () => void;
}

/** The photograph of one side of a document, or the place for it. */
export function PhotoSideTile({ label, fullName, photo, onTap }: PhotoSideTileProps) {
  const { text } = useTexts();
  const { isShowable, onError } = usePhotoCheck(photo);
  return (
    <PlainButton
      className={`${css.tile} ${isShowable ? css.filled : ''}`}
      aria-label={`${text(photo ? 'previewPhoto' : 'add')}: ${fullName}`}
      onTap={onTap}
    >
      {photo && isShowable && (
        <img className={css.photo} src={photo} alt="" decoding="async" draggable={false} onError={onError} />
      )}
      <Icon
        path={photo && !isShowable ? 'assets/images/ic_green_tick.svg' : 'assets/images/ic_plus.svg'}
        className={css.plus}
      />
      {!isShowable && <span>{label}</span>}
    </PlainButton>
  );
}
