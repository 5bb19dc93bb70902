import { useEffect } from 'react';
import { offerExpiryReminders } from '#blocks/chassisCheck/offerExpiryReminders.ts';
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';

/** Asks whoever comes home with a new vehicle whether he wants to be reminded of its papers. */
export function useReminderOffer(): void {
  const navigation = get(NavigationService);
  const isInSight = useHolder(navigation, () => navigation.currentPage?.path === '/home');
  useEffect(() => {
    if (isInSight) void offerExpiryReminders();
  }, [isInSight]);
}
