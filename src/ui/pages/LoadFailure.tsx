import { useEffect } from 'react';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { tellIfOffline } from '#ui/dialogs/tellIfOffline.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import css from './PageState.module.css';

interface LoadFailureProps {
  /** Why it has failed. */
  message?: string | null;
  onTryAgain: () => void;
  /** For what takes up the whole page. */
  onBack?: () => void;
}

/** In place of what could not be shown, from a part of a page to the whole app. */
export function LoadFailure({ message, onTryAgain, onBack }: LoadFailureProps) {
  const { text, spoken } = useTexts();
  const tryAgain = () => {
    void tellIfOffline();
    onTryAgain();
  };
  const reason = message || text('somethingWentWrong');
  useEffect(() => messageStrip.takeBack(reason), [reason]);
  return (
    <div className={`${css.state} ${css.failure}`} role="alert">
      <p className="text8">{reason}</p>
      <div className={css.buttons}>
        <SecondaryButton label={text('tryAgain')} onPressed={tryAgain} />
        {onBack && <SecondaryButton label={spoken('back')} onPressed={onBack} />}
      </div>
    </div>
  );
}
