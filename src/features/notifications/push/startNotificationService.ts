/*
 * Builds the notification service from the app's shared holders and starts it. The two bare
 * imports run the registrations of vehicles and notifications, which must have happened before the
 * locator is asked for what they register.
 */
import '#blocks/vehicles/register.ts';
import '#features/notifications/register.ts';
import { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { NotificationsRepository } from '#blocks/inbox/NotificationsRepository.ts';
import { MyVehiclesBloc } from '#blocks/vehicles/MyVehiclesBloc.ts';
import { AppContentRepository } from '#features/notifications/news/AppContentRepository.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { push } from '#platform/push.ts';
import { NotificationService } from './NotificationService.ts';

/** Runs for as long as the app does. */
export function startNotificationService(): Promise<void> {
  const service = new NotificationService({
    push,
    appData: get(AppDataCubit),
    user: get(UserDataCubit),
    vehicles: get(MyVehiclesBloc),
    homeSections: get(HomeSectionsCubit),
    inbox: get(InboxCubit),
    notifications: get(NotificationsRepository),
    content: get(AppContentRepository),
    navigation: get(NavigationService),
  });
  // The promise settles when permission has been refused, or when the service is listening and
  // following the user. From then on its callbacks keep it in use.
  return service.start();
}
