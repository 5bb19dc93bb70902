import type { UserVehicle } from '#data/models/vehicle.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import css from './ImageTitleCard.module.css';
import { NetworkSvgImage } from './NetworkSvgImage.tsx';
import { VehiclePictureCard } from './VehiclePictureCard.tsx';

interface ImageTitleCardProps {
  /** An address, or the vehicle that is shown. */
  picture: string | UserVehicle | null;
  title: string;
  /** Without it the card leads nowhere. */
  onTap?: () => void;
  /** Can't be used, or not yet. */
  isGrey?: boolean;
  /** Shows the title as it is, not with its first letter alone in capitals. */
  keepTitleCase?: boolean;
  /** Width over height of the picture. */
  aspectRatio?: number;
  /** Where it gives the card less height, the picture takes what the title leaves. */
  className?: string;
}

/** A picture and a title that lead somewhere. */
export function ImageTitleCard(props: ImageTitleCardProps) {
  const { picture, title, onTap, keepTitleCase, isGrey, aspectRatio, className } = props;
  const { capital } = useTexts();
  return (
    <RoundedBox onTap={onTap} clip className={`${css.card} ${isGrey ? css.grey : ''} ${className ?? ''}`}>
      <span className={css.picture} style={{ aspectRatio }}>
        {typeof picture === 'string' || !picture ? (
          <NetworkSvgImage url={picture} fit="cover" />
        ) : (
          <VehiclePictureCard vehicle={picture} />
        )}
      </span>
      <span className={css.titleRow}>
        <LineFittedText text={keepTitleCase ? title : capital(title)} autoLines className={css.title} />
        <Icon path="assets/images/icon_right_black.svg" size={18} color="var(--brand-dark)" mirrorInRtl />
      </span>
    </RoundedBox>
  );
}
