/*
 * Draws the bell with the unread count and opens the inbox on a tap. The count comes from the
 * badge cubit, which the inbox cubit updates with each answer it shows, so loading the inbox is
 * enough to refresh the bell.
 */
import { useHolder, useHolderListener } from '#core/useHolder.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import { NotificationBadgeCountCubit } from '#frame/appData/numberHolders.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { pageCover } from '#frame/pageCover.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { CountButton } from '#ui/controls/badges/CountButton.tsx';
import { useThrottledTap } from '#ui/controls/useThrottledTap.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';
import { useLayout } from '#ui/theme/useLayout.ts';
import { InboxCubit } from './InboxCubit.ts';

/** Counts the unread messages and opens the inbox. The page on which it stands shows that the inbox is on its way. */
export function NotificationBell() {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  const count = useHolder(get(NotificationBadgeCountCubit));
  // Who allows no notices hears of new messages only here.
  useHolderListener(get(HomeSectionsCubit), ({ status }) => {
    // The result is dropped on purpose with void: a failure here shows no message, unlike one
    // after a tap.
    if (status === RequestStatus.completedWithSuccess) void get(InboxCubit).load();
  });
  const openInbox = useThrottledTap(async () => {
    const navigation = get(NavigationService);
    // Taken before the load begins. If the user has gone elsewhere by the time the answer comes,
    // the inbox does not open over the new place.
    const isStillHere = navigation.watchPlace();
    const result = await pageCover.during(get(InboxCubit).load());
    if (!result.ok) showToastMessage(result.failure.message);
    else if (isStillHere()) {
      // Compact layouts get a page of their own, wider ones the slider.
      void navigation.pushRoute(isCompactLayout ? '/home/notification' : '/notificationSlider');
    }
  });
  return (
    <CountButton
      count={count}
      icon="assets/images/ic_notification_vsm.svg"
      label={text('notification')}
      onTap={openInbox}
    />
  );
}
