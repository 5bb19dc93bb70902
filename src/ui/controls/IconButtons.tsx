/*
 * Builds the close and back buttons on one general icon button, which takes its spoken name from
 * `label` because it shows no text. Both fall back to popping the current page when no `onTap` is
 * given.
 */
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { useTexts } from '#l10n/useTexts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './IconButtons.module.css';
import { PlainButton } from './PlainButton.tsx';

interface PageButtonProps {
  /** Closes the page unless given. */
  onTap?: () => void;
  color?: string;
}

interface IconButtonProps extends PageButtonProps {
  icon: AssetPath;
  label: string;
  /**
   * Required here, though optional in the base: only the page buttons have a default action.
   */
  onTap: () => void;
  mirrorInRtl?: boolean;
  /**
   * Drops `onTap` and sets `aria-disabled`, not the native `disabled`.
   */
  isDisabled?: boolean;
}

/** A button that shows no text. A disabled one keeps the focus, as `StyledButton` does. */
export const IconButton = ({ icon, label, onTap, color = 'var(--brand-dark)', ...options }: IconButtonProps) => (
  <PlainButton
    className={css.button}
    onTap={options.isDisabled ? undefined : onTap}
    aria-disabled={options.isDisabled}
    aria-label={label}
  >
    <Icon path={icon} size={20} color={color} mirrorInRtl={options.mirrorInRtl} />
  </PlainButton>
);

/**
 * Looks the service up at each press, not when the module loads.
 */
const closePage = () => get(NavigationService).popIfPossible();

/**
 * An undefined `color` falls through to the default of `IconButton`.
 */
export function CloseIconButton({ onTap = closePage, color }: PageButtonProps) {
  const { spoken } = useTexts();
  return <IconButton icon="assets/images/close.svg" label={spoken('close')} onTap={onTap} color={color} />;
}

export function BackIconButton({ onTap = closePage }: PageButtonProps) {
  const { spoken } = useTexts();
  return <IconButton icon="assets/images/black_back_icon.svg" label={spoken('back')} onTap={onTap} mirrorInRtl />;
}
