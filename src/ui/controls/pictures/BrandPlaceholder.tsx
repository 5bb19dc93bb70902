import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { brandAssets } from '#ui/assets/brandAssets.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './BrandPlaceholder.module.css';

interface BrandPlaceholderProps {
  /** Of the vehicle's family, say. Without it, it is the brand's mark. */
  logo?: AssetPath;
}

/** Fills the place of a picture that isn't there. */
export const BrandPlaceholder = ({ logo }: BrandPlaceholderProps) => (
  <span className={css.placeholder}>
    <Icon path={logo ?? brandAssets.headerLogo} className={logo ? css.familyLogo : css.mark} />
  </span>
);
