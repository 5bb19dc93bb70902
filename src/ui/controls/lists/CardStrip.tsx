import { Children, type ReactNode } from 'react';
import css from './CardStrip.module.css';

/** Cards side by side, equally high. The row scrolls through the margins of the page to the edges of the screen. */
export const CardStrip = ({ children }: { children: ReactNode }) => (
  <ul className={css.strip}>{Children.map(children, card => card && <li>{card}</li>)}</ul>
);
