/*
 * Registers the inbox list under a path of its own, using the shared inboxPage setup.
 */
import { page } from '#frame/navigation/routes.ts';
import { inboxPage } from './inboxPage.ts';
import { NotificationListView } from './NotificationListView.tsx';

export default page('/home/notification', { ...inboxPage, view: NotificationListView });
