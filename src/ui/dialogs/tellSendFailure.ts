import { type ApiFailure, mayHaveBeenDone } from '#frame/network/failures.ts';
import { spokenTexts } from '#l10n/spokenTexts.ts';
import { currentTexts } from '#l10n/texts.ts';
import { showOkDialog } from './AppDialogs.tsx';
import { showToastMessage } from './toast.ts';

/** Why a request could not be sent. Who sends one again whose answer was lost should know that it may be the second. */
export function tellSendFailure(failure: ApiFailure): void {
  if (mayHaveBeenDone(failure)) void showOkDialog(spokenTexts.mayHaveArrived[currentTexts().locale]);
  else showToastMessage(failure.message);
}
