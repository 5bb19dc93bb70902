import css from './DividerLine.module.css';

/** The thin line between the parts of a card or list. */
export const DividerLine = () => <hr className={css.line} />;
