import type { ReactNode } from 'react';
import css from './BlurredHeroImage.module.css';
import { NetworkSvgImage } from './NetworkSvgImage.tsx';
import { VehicleHeroImage } from './VehicleHeroImage.tsx';

interface BlurredHeroImageProps {
  imageUrl: string | null;
  placeholder?: ReactNode;
  /** Lies over the picture. */
  children?: ReactNode;
  className?: string;
}

/** A header that shows a whole picture, whatever its shape: in the middle sharp, around it large and blurred. */
export const BlurredHeroImage = ({ imageUrl, placeholder, children, className }: BlurredHeroImageProps) => (
  <div className={`${css.header} ${className ?? ''}`}>
    <VehicleHeroImage url={imageUrl} fit="cover" className={css.blurred} />
    <NetworkSvgImage url={imageUrl} fit="contain" placeholder={placeholder} className={css.sharp} />
    {children}
  </div>
);
