/*
 * Registers the inbox's repository and cubit on import and ties the cubit to signing out. The
 * badge holder is looked up under the same key that the bell uses.
 */
import { NotificationBadgeCountCubit } from '#frame/appData/numberHolders.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { resetOnSignOut } from '#frame/signOut.ts';
import { InboxCubit } from './InboxCubit.ts';
import { NotificationsRepository } from './NotificationsRepository.ts';

registerSingle(NotificationsRepository, () => new NotificationsRepository(get(ApiClient)));
registerSingle(InboxCubit, () => new InboxCubit(get(NotificationsRepository), get(NotificationBadgeCountCubit)));

// Puts the list back to null, so the next user does not see the previous one's messages.
resetOnSignOut(() => get(InboxCubit).reset());
