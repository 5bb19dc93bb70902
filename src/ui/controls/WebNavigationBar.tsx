import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import css from './WebNavigationBar.module.css';

interface WebNavigationBarProps {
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
      <button type="button" disabled={!canGoBack} onClick={onBack} aria-label={spoken('back')}>
        <Icon path="assets/images/black_back_icon.svg" mirrorInRtl />
      </button>
      <button type="button" disabled={!canGoForward} onClick={onForward} aria-label={spoken('forward')}>
        <Icon path="assets/images/black_back_icon.svg" mirrorInRtl className={css.forward} />
      </button>
    </nav>
  );
}
