import { useTexts } from '#l10n/useTexts.ts';
import { PrimaryButton } from '#ui/controls/Buttons.tsx';
import { tellIfOffline } from '#ui/dialogs/tellIfOffline.ts';
import css from './PageState.module.css';

/** In place of a page that could not be shown. */
export function LoadFailure({ onTryAgain }: { onTryAgain: () => void }) {
  const { text } = useTexts();
  const tryAgain = () => {
    void tellIfOffline();
    onTryAgain();
  };
  return (
    <div className={`${css.state} ${css.failure}`} role="alert">
      <p className="text8">{text('somethingWentWrong')}</p>
      <div className={css.button}>
        <PrimaryButton label={text('tryAgain')} onPressed={tryAgain} />
      </div>
    </div>
  );
}
