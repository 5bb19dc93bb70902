/*
 * Draws a back and a forward button whose state comes wholly from the caller, which must pass
 * fresh flags after each move through the history. Both use the same arrow, mirrored in
 * right-to-left layouts; the forward one differs by its own class.
 */
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { PlainButton } from './PlainButton.tsx';
import css from './WebNavigationBar.module.css';

interface WebNavigationBarProps {
  /**
   * False sets the native `disabled`, so `onBack` cannot fire.
   */
  canGoBack: boolean;
  canGoForward: boolean;
  onBack: () => void;
  onForward: () => void;
}

/** Moves through the history of an in-app web page. */
export function WebNavigationBar({ canGoBack, canGoForward, onBack, onForward }: WebNavigationBarProps) {
  const { spoken } = useTexts();
  return (
    <nav className={css.bar}>
      <PlainButton disabled={!canGoBack} onTap={onBack} aria-label={spoken('back')}>
        <Icon path="assets/images/black_back_icon.svg" mirrorInRtl />
      </PlainButton>
      <PlainButton disabled={!canGoForward} onTap={onForward} aria-label={spoken('forward')}>
        <Icon path="assets/images/black_back_icon.svg" mirrorInRtl className={css.forward} />
      </PlainButton>
    </nav>
  );
}
