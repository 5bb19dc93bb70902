/*
 * Shows the inbox with its filter, its menu and pull to refresh. The messages come from the shared
 * InboxCubit, while the filter and the busy flag come from the bloc, and the visible list is
 * worked out from both on each render. What the user does goes back to the bloc as events, so this
 * view never changes a message itself.
 */
import { InboxCubit } from '#blocks/inbox/InboxCubit.ts';
import { useHolder } from '#core/useHolder.ts';
import { showFilterSheet } from '#features/notifications/filter/FilterSheet.tsx';
import { get } from '#frame/locator.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { EmptyStateView } from '#ui/controls/EmptyStateView.tsx';
import { CloseIconButton, IconButton } from '#ui/controls/IconButtons.tsx';
import { ItemList } from '#ui/controls/lists/ItemListView.tsx';
import { LongList } from '#ui/controls/lists/LongList.tsx';
import { PullToRefresh } from '#ui/controls/lists/PullToRefresh.tsx';
import { BrandScaffold } from '#ui/frames/BrandScaffold.tsx';
import { LoadFailure } from '#ui/pages/LoadFailure.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { filterNotifications } from './inboxFilter.ts';
import css from './NotificationListView.module.css';
import { NotificationRow } from './NotificationRow.tsx';
import type { NotificationsBloc } from './NotificationsBloc.ts';
import { showActionsMenu } from './showActionsMenu.ts';

/** What the importer has sent the user. */
export function NotificationListView({ actions }: { actions: NotificationsBloc }) {
  const { text, spoken } = useTexts();
  const { isCompactLayout } = useLayout();
  // No list at all means that none has been loaded, which is different from an empty one: the
  // first leads to the loading or failure view, the second to the empty state.
  const notifications = useHolder(get(InboxCubit), state => state.notifications);
  const { filter, isBusy } = useHolder(actions);
  const shown = filterNotifications(notifications ?? [], filter);

  const changeFilter = async () => {
    const changed = await showFilterSheet(filter);
    // Without an answer from the sheet the present filter stays.
    if (changed) actions.add({ type: 'NotificationsFilterApplied', filter: changed });
  };
  // The buttons depend on the unfiltered messages. If they went by the shown ones, a filter that
  // hides everything would take away the button needed to change it.
  const tools = (
    <div className={css.tools}>
      {notifications && notifications.length > 0 && (
        <>
          <IconButton
            icon="assets/images/icons/shared/icon_list.svg"
            mirrorInRtl
            label={text('labelFilterTranslated')}
            onTap={() => void changeFilter()}
          />
          <IconButton
            icon="assets/images/icons/dashboard/menu_more.svg"
            label={spoken('moreOptions')}
            onTap={() => void showActionsMenu(actions)}
          />
        </>
      )}
      {!isCompactLayout && <CloseIconButton />}
    </div>
  );
  // Once such a load succeeds, the bloc also goes back to the filter that lets everything through.
  const reload = () => actions.add({ type: 'NotificationsRequested' });
  // The empty state sits inside the refresh area as well, so an empty inbox can still be pulled to
  // load again.
  const list = (
    <PullToRefresh onRefresh={reload}>
      {shown.length ? (
        <LongList items={shown}>
          {inReach => (
            <ItemList>
              {inReach.map(entry => (
                <NotificationRow key={entry.id} entry={entry} actions={actions} />
              ))}
            </ItemList>
          )}
        </LongList>
      ) : (
        <EmptyStateView message={text('noNotification')} />
      )}
    </PullToRefresh>
  );
  // A loaded list stays visible while a request runs. Without a list, the body is empty as long as
  // the bloc is busy, and the failure view with its retry appears once it is not.
  return (
    <BrandScaffold
      title={text('notification')}
      showBackButton={isCompactLayout}
      trailing={tools}
      isLoading={isBusy}
      scrollBody={notifications ? list : !isBusy && <LoadFailure onTryAgain={reload} />}
    />
  );
}
