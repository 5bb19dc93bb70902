import type { BranchModel } from '#data/models/branch.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { text } from '#l10n/texts.ts';
import { ensureCalendarPermission } from '#ui/dialogs/permissionRequests.ts';

/** Starts a booking, with a service centre if one is chosen. Whoever keeps his calendar to himself may book as well. */
export async function openBookService(centre?: BranchModel): Promise<void> {
  await ensureCalendarPermission({ message: text('bookingServiceCalendarPermissionDeniedMessage') });
  void get(NavigationService).pushRoute('/home/bookService', centre);
}
