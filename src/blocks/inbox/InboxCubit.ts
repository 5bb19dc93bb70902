import { Cubit } from '#core/Cubit.ts';
import type { InboxNotification, NotificationInbox } from '#data/models/notification.ts';
import type { NotificationBadgeCountCubit } from '#frame/appData/numberHolders.ts';
import { AnswerOrder } from '#frame/network/AnswerOrder.ts';
import { confirmChange } from '#frame/network/confirmChange.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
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
  readonly #answers = new AnswerOrder();

  constructor(repository: NotificationsRepository, badge: NotificationBadgeCountCubit) {
    super(initial);
    this.#repository = repository;
    this.#badge = badge;
  }

  load = () => this.#takeOver(this.#repository.loadInbox());
  markRead = ({ id }: Pick<InboxNotification, 'id'>) => this.#takeOver(this.#repository.markRead(id));
  markAllRead = () => this.#takeOver(this.#repository.markAllRead());
  delete = ({ id }: InboxNotification) =>
    confirmChange(this.#takeOver(this.#repository.deleteOne(id)), this.load, ({ notifications }) =>
      Boolean(notifications?.every(other => other.id !== id)),
    );
  clear = () =>
    confirmChange(this.#takeOver(this.#repository.clearAll()), this.load, now => now.notifications?.length === 0);

  reset(): void {
    this.#answers.startAnew();
    this.emit(initial);
  }

  #takeOver(request: Promise<ApiResult<NotificationInbox>>): Promise<ApiResult<NotificationInbox>> {
    return this.#answers.takeOver(request, ({ notifications, unread_count }) => {
      this.emit(this.copy({ notifications: notifications ?? [] }));
      this.#badge.setBadgeCount(unread_count ?? 0);
    });
  }
}
