import { type ApiFailure, mayHaveBeenDone } from '#frame/network/failures.ts';
import { spoken } from '#l10n/texts.ts';
import { showOkDialog } from './AppDialogs.tsx';
import { showToastMessage } from './toast.ts';

/** Why a request could not be sent. Who sends one again whose answer was lost should know that it may be the second. */
export function tellSendFailure(failure: ApiFailure): void {
  if (mayHaveBeenDone(failure)) void showOkDialog(spoken('mayHaveArrived'));
  else showToastMessage(failure.message);
}
