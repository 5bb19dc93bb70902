import type { ComponentProps } from 'react';

interface PlainButtonProps extends Omit<ComponentProps<'button'>, 'type' | 'onClick'> {
  onTap?: () => void;
}

/** What every button is made of. Whoever it calls hears of the tap alone: an event could pass for an answer. */
export const PlainButton = ({ onTap, ...button }: PlainButtonProps) => (
  <button type="button" {...button} onClick={() => onTap?.()} />
);
