import { RequestStatus } from '#data/models/enumerations.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { LoadFailure } from './LoadFailure.tsx';
import { PageLoader } from './PageLoader.tsx';

interface LoadStatusViewProps {
  status: RequestStatus;
  message?: string | null;
  onTryAgain: () => void;
}

/** Stands for content that is still to come, or that could not be loaded. */
export function LoadStatusView({ status, message, onTryAgain }: LoadStatusViewProps) {
  const { text } = useTexts();
  if (status === RequestStatus.requesting || status === RequestStatus.notRequested) return <PageLoader />;
  return <LoadFailure message={message || text('noContentAvailable')} onTryAgain={onTryAgain} />;
}
