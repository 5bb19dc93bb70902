import css from './BlackTag.module.css';

/** Says of what kind a news or offer card is. */
export const BlackTag = ({ label }: { label: string }) => <span className={css.tag}>{label}</span>;
