import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import css from './BlackTag.module.css';

/** Says of what kind a news or offer card is. */
export const BlackTag = ({ label }: { label: string }) => <BidiText className={css.tag}>{label}</BidiText>;
