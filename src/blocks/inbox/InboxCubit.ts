/*
 * Keeps the list of messages and passes the unread count on to the badge cubit. Loading and
 * changes both go through one Mirror, which gets the request to send, a test for whether the
 * change has been made, and #show as the way into the state.
 */
import { Cubit } from '#core/Cubit.ts';
import type { InboxNotification, NotificationInbox } from '#data/models/notification.ts';
import type { NotificationBadgeCountCubit } from '#frame/appData/numberHolders.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { Mirror } from '#frame/network/Mirror.ts';
import type { NotificationsRepository } from './NotificationsRepository.ts';

export interface InboxState {
  /** The newest first; null until they have been asked for. */
  readonly notifications: readonly InboxNotification[] | null;
}

const initial: InboxState = { notifications: null };

/** The inbox of the signed-in user, for the whole app. The bell counts with every answer of the backend. */
export class InboxCubit extends Cubit<InboxState> {
  readonly #repository: NotificationsRepository;
  readonly #badge: NotificationBadgeCountCubit;
  readonly #mirror: Mirror<NotificationInbox>;

  constructor(repository: NotificationsRepository, badge: NotificationBadgeCountCubit) {
    super(initial);
    this.#repository = repository;
    this.#badge = badge;
    // #show is a field, set right after super returns, so it is ready here. The badge holds half
    // of the inbox, hence known joins the two.
    this.#mirror = new Mirror({
      known: () => ({ ...this.state, unread_count: badge.state }),
      ask: repository.loadInbox,
      show: this.#show,
    });
  }

  load = () => this.#mirror.load();
  /**
   * A message that is no longer listed counts as read, so one deleted meanwhile does not make this
   * fail.
   */
  markRead = ({ id }: Pick<InboxNotification, 'id'>) =>
    this.#change(
      () => this.#repository.markRead(id),
      all => all.every(other => other.id !== id || other.read),
    );
  markAllRead = () => this.#change(this.#repository.markAllRead, all => all.every(({ read }) => read));
  delete = ({ id }: InboxNotification) =>
    this.#change(
      () => this.#repository.deleteOne(id),
      all => all.every(other => other.id !== id),
    );
  clear = () => this.#change(this.#repository.clearAll, all => !all.length);

  reset = () => this.emit(initial);

  #change(
    send: () => Promise<ApiResult<NotificationInbox>>,
    isMade: (all: readonly InboxNotification[]) => boolean,
  ): Promise<ApiResult<unknown>> {
    // An answer may lack the list, as the parsed null in the test does. Showing it would empty the
    // inbox, so the inbox is loaded instead.
    const takeOver = (inbox: NotificationInbox) => (inbox.notifications ? this.#show(inbox) : this.load());
    return this.#mirror.change(send, ({ notifications }) => isMade(notifications ?? []), { takeOver });
  }

  #show = ({ notifications, unread_count }: NotificationInbox): void => {
    // A missing list becomes an empty one, which keeps null for "not asked yet".
    this.emit(this.copy({ notifications: notifications ?? [] }));
    this.#badge.setBadgeCount(unread_count ?? 0);
  };
}
