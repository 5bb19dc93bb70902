import type { ComponentProps } from 'react';
import { PlainButton } from '#ui/controls/PlainButton.tsx';
import css from './CardButton.module.css';

/** The title of a card that takes the taps on all of it. The card is positioned, and what else can be tapped lies above. */
export const CardButton = ({ className = '', ...button }: ComponentProps<typeof PlainButton>) => (
  <PlainButton {...button} className={`${css.button} ${className}`} />
);
