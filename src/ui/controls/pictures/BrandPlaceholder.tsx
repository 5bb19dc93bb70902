import { brandAssets } from '#ui/assets/brandAssets.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './BrandPlaceholder.module.css';

/** Fills the place of a picture that isn't there. */
export const BrandPlaceholder = () => (
  <span className={css.placeholder}>
    <Icon path={brandAssets.headerLogo} className={css.logo} />
  </span>
);
