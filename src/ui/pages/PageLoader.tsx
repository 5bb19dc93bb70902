import { Spinner } from '#ui/controls/Spinner.tsx';
import css from './PageState.module.css';

/** Stands for what is on its way. */
export const PageLoader = () => (
  <div className={css.state} aria-busy>
    <Spinner />
  </div>
);
