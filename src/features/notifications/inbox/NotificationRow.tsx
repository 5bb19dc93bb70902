/*
 * Puts a message card and its delete button side by side in a row that scrolls sideways. Opening
 * and deleting both end as events to the bloc, deleting after the user has confirmed it. The row
 * holds no state; its scroll position is the browser's own.
 */
import type { FocusEvent } from 'react';
import type { InboxNotification } from '#data/models/notification.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { IconButton } from '#ui/controls/IconButtons.tsx';
import { showConfirmationDialog } from '#ui/dialogs/AppDialogs.tsx';
import { NotificationEntryCard } from './NotificationEntryCard.tsx';
import css from './NotificationRow.module.css';
import type { NotificationsBloc } from './NotificationsBloc.ts';

interface NotificationRowProps {
  entry: InboxNotification;
  actions: NotificationsBloc;
}

/** A message, and beside it the button that deletes it: a swipe brings it into view, and so does the Tab key. */
export function NotificationRow({ entry, actions }: NotificationRowProps) {
  const { text } = useTexts();
  // The button and the Delete key share this path, so neither of them skips the question.
  const askAndDelete = async () => {
    const question = {
      title: text('deleteNotificationTitle'),
      message: text('deleteNotificationMessage'),
      isFinal: true,
    };
    if (await showConfirmationDialog(question)) actions.add({ type: 'NotificationDeleted', entry });
  };
  const slideBack = ({ currentTarget, relatedTarget }: FocusEvent) => {
    // Focus that moves from the title to the delete button stays inside the row, and nothing
    // scrolls. When it goes elsewhere, or nowhere (relatedTarget is null, which contains answers
    // with false), the button slides out of view again.
    if (!currentTarget.contains(relatedTarget)) currentTarget.scrollTo({ left: 0, behavior: 'smooth' });
  };
  // Key presses bubble up from the controls inside, so Delete works while the focus is on the
  // title or on the button.
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: a short cut to the button
    <div className={css.row} onKeyDown={({ key }) => key === 'Delete' && void askAndDelete()} onBlur={slideBack}>
      <div className={css.card}>
        <NotificationEntryCard entry={entry} onOpen={() => actions.add({ type: 'NotificationItemOpened', entry })} />
      </div>
      <div className={css.delete}>
        <IconButton
          icon="assets/images/icons/manage_profile/ic_delete.svg"
          label={`${text('deleteNotificationTitle')}: ${entry.data?.message_title ?? ''}`}
          onTap={() => void askAndDelete()}
        />
      </div>
    </div>
  );
}
