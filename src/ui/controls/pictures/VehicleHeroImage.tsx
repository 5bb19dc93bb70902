import type { ComponentProps } from 'react';
import { brandAssets } from '#ui/assets/brandAssets.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { NetworkSvgImage } from './NetworkSvgImage.tsx';
import css from './VehicleHeroImage.module.css';

type PictureProps = ComponentProps<typeof NetworkSvgImage>;
type VehicleHeroImageProps = Pick<PictureProps, 'url' | 'label' | 'placeholder' | 'className'> & {
  /** The vehicle is shown whole unless given. */
  fit?: PictureProps['fit'];
};

/** A vehicle in the brand's studio. It fills its place. */
export const VehicleHeroImage = ({ fit = 'contain', className, ...picture }: VehicleHeroImageProps) => (
  <span className={`${css.studio} ${className ?? ''}`}>
    <Icon path={brandAssets.vehicleBackground} className={css.background} />
    <NetworkSvgImage {...picture} fit={fit} className={`${css.vehicle} ${fit === 'contain' ? css.whole : ''}`} />
  </span>
);
