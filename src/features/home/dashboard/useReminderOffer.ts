import { useEffect } from 'react';
import { offerExpiryReminders } from '#blocks/chassisCheck/offerExpiryReminders.ts';
import { useIsInSight } from '#ui/pages/useIsInSight.ts';

/** Asks whoever comes home with a new vehicle whether he wants to be reminded of its papers. */
export function useReminderOffer(): void {
  const isInSight = useIsInSight();
  useEffect(() => {
    if (isInSight) void offerExpiryReminders();
  }, [isInSight]);
}
