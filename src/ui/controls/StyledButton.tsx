import type { CSSProperties } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { BidiText } from '#ui/controls/texts/BidiText.tsx';
import { PlainButton } from './PlainButton.tsx';
import css from './StyledButton.module.css';

export interface ButtonProps {
  label: string;
  onPressed?: () => void;
  enabled?: boolean;
  /** In design units by height; 56, and no more on tablets, unless given. */
  height?: number;
  /** As wide as its content, not as its place. */
  fitsContent?: boolean;
  icon?: AssetPath;
  /** Shows the label as it is, not with its first letter alone in capitals. */
  keepCase?: boolean;
}

interface StyledButtonProps extends ButtonProps {
  className?: string;
}

/** What all buttons of the app have in common. */
export function StyledButton(props: StyledButtonProps) {
  const { label, onPressed, enabled = true, height, fitsContent, className, icon, keepCase } = props;
  const { capital } = useTexts();
  const style = height ? ({ '--height': `calc(${height} * var(--h))` } as CSSProperties) : undefined;
  return (
    <PlainButton
      className={`${css.button} ${fitsContent ? css.fitted : ''} ${className ?? ''}`}
      style={style}
      // One that turns itself off keeps the focus, which `disabled` would take from it.
      aria-disabled={!enabled}
      onTap={enabled ? onPressed : undefined}
    >
      {icon && <Icon path={icon} />}
      <BidiText className={css.label}>{keepCase ? label : capital(label)}</BidiText>
    </PlainButton>
  );
}
