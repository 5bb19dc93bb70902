import { onComingBack } from '#frame/comingBack.ts';
import { get } from '#frame/locator.ts';
import { resetOnSignOut } from '#frame/signOut.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { followBookings } from './bookingReminders.ts';
import { deleteCalendarReminders } from './calendarReminders.ts';
import { forgetReminderAnswers, LocalReminderService } from './LocalReminderService.ts';
import { showReminderDialog } from './ReminderDialog.tsx';

/** From now on the user is reminded whenever the app is open. */
export function startReminders(): void {
  const user = get(UserDataCubit);
  const reminders = new LocalReminderService(user, showReminderDialog);
  user.subscribe(() => void followBookings(user));
  resetOnSignOut(async () => void (await forgetReminderAnswers()));
  const follow = () => {
    void reminders.check();
    void followBookings(user);
    // The user may have been to the settings and allowed it.
    void deleteCalendarReminders();
  };
  onComingBack(follow);
  follow();
}
