import { RequestStatus } from '#data/models/enumerations.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { SecondaryButton } from '#ui/controls/Buttons.tsx';
import { Spinner } from '#ui/controls/Spinner.tsx';
import css from './LoadStatusView.module.css';

interface LoadStatusViewProps {
  status: RequestStatus;
  /** Why it has failed. */
  message?: string | null;
  onTryAgain: () => void;
}

/** Stands for content that is still to come, or that could not be loaded. */
export function LoadStatusView({ status, message, onTryAgain }: LoadStatusViewProps) {
  const { text } = useTexts();
  if (status === RequestStatus.requesting || status === RequestStatus.notRequested) {
    return (
      <div className={css.status}>
        <Spinner />
      </div>
    );
  }
  return (
    <div className={css.status} role="status">
      <p>{message || text('noContentAvailable')}</p>
      <SecondaryButton label={text('tryAgain')} onPressed={onTryAgain} />
    </div>
  );
}
