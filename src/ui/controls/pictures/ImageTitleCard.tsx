import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { RoundedBox } from '#ui/controls/cards/RoundedBox.tsx';
import { LineFittedText } from '#ui/controls/texts/LineFittedText.tsx';
import css from './ImageTitleCard.module.css';
import { NetworkSvgImage } from './NetworkSvgImage.tsx';
import { VehicleHeroImage } from './VehicleHeroImage.tsx';

interface ImageTitleCardProps {
  imageUrl: string | null;
  title: string;
  /** Without it the card leads nowhere. */
  onTap?: () => void;
  /** Can't be used, or not yet. */
  isGrey?: boolean;
  /** Shows the title as it is, not with its first letter alone in capitals. */
  keepTitleCase?: boolean;
  /** Width over height of the picture. */
  aspectRatio?: number;
  /** Draws the brand's studio behind a vehicle that was cut out. */
  showVehicleBackground?: boolean;
  /** Where it gives the card less height, the picture takes what the title leaves. */
  className?: string;
}

/** A picture and a title that lead somewhere. */
export function ImageTitleCard(props: ImageTitleCardProps) {
  const { imageUrl, title, onTap, keepTitleCase, isGrey, aspectRatio, showVehicleBackground, className } = props;
  const { capital } = useTexts();
  return (
    <RoundedBox onTap={onTap} clip className={`${css.card} ${isGrey ? css.grey : ''} ${className ?? ''}`}>
      <span className={css.picture} style={{ aspectRatio }}>
        {showVehicleBackground ? <VehicleHeroImage url={imageUrl} /> : <NetworkSvgImage url={imageUrl} fit="cover" />}
      </span>
      <span className={css.titleRow}>
        <LineFittedText text={keepTitleCase ? title : capital(title)} autoLines className={css.title} />
        <Icon path="assets/images/icon_right_black.svg" size={18} color="var(--brand-dark)" mirrorInRtl />
      </span>
    </RoundedBox>
  );
}
