import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { VinLookupFailure } from '#frame/network/failures.ts';
import { text } from '#l10n/texts.ts';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';

/**
 * Tells why a chassis number isn't simply accepted. Answers whether the user goes on with it: one that belongs to
 * somebody else can be claimed; about an unknown one he can only ask.
 */
export async function askAboutChassisNumber(
  { code, message }: VinLookupFailure,
  { claimText, onHelpWanted }: { claimText?: string; onHelpWanted?: () => void } = {},
): Promise<boolean> {
  if (code === 'invalid_vin') return showConfirmationDialog({ message, proceedText: claimText });
  const wantsHelp = await showConfirmationDialog({ message, proceedText: text('contactClientCare') });
  if (wantsHelp) {
    onHelpWanted?.();
    void get(NavigationService).pushRoute('/help_registration');
  }
  return false;
}
