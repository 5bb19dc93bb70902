import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './PhotoSideTile.module.css';

interface PhotoSideTileProps {
  /** Names the side of the document, such as "Front". */
  label: string;
  /** Address of the photograph on this device, once there is one. */
  photo: string | null;
  onAddPhoto: () => void;
}

/** Adds or replaces the photograph of one side of a document. */
export const PhotoSideTile = ({ label, photo, onAddPhoto }: PhotoSideTileProps) => (
  <PlainButton
    className={`${css.tile} ${photo ? css.filled : ''}`}
    aria-label={photo ? label : undefined}
    onTap={onAddPhoto}
  >
    {photo && <img className={css.photo} src={photo} alt="" decoding="async" draggable={false} />}
    <Icon path="assets/images/ic_plus.svg" className={css.plus} />
    {!photo && <span>{label}</span>}
  </PlainButton>
);
