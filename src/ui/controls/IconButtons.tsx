import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './IconButtons.module.css';
import { PlainButton } from './PlainButton.tsx';

interface IconButtonProps {
  /** Closes the page unless given. */
  onTap?: () => void;
  color?: string;
}

const closePage = () => get(NavigationService).popIfPossible();

export function CloseIconButton({ onTap = closePage, color = 'var(--brand-dark)' }: IconButtonProps) {
  const { spoken } = useTexts();
  return (
    <PlainButton className={css.button} onTap={onTap} aria-label={spoken('close')}>
      <Icon path="assets/images/close.svg" size={20} color={color} />
    </PlainButton>
  );
}

export function BackIconButton({ onTap = closePage, color = 'var(--brand-dark)' }: IconButtonProps) {
  const { spoken } = useTexts();
  return (
    <PlainButton className={css.button} onTap={onTap} aria-label={spoken('back')}>
      <Icon path="assets/images/black_back_icon.svg" size={20} color={color} mirrorInRtl />
    </PlainButton>
  );
}
