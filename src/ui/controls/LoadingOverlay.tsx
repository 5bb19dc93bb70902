import css from './LoadingOverlay.module.css';
import { Spinner } from './Spinner.tsx';

/** Covers a page, top bar included, while its request runs. */
export const LoadingOverlay = () => (
  <div className={css.overlay} aria-busy>
    <Spinner />
  </div>
);
