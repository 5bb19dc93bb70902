import type { KeyboardEvent } from 'react';
import { page } from '#frame/navigation/routes.ts';
import { useClosePage } from '#ui/pages/useClosePage.ts';
import { inboxPage } from './inboxPage.ts';
import { NotificationListView } from './NotificationListView.tsx';
import type { NotificationsBloc } from './NotificationsBloc.ts';
import css from './NotificationsSidePanel.module.css';

export default page('/notificationSlider', { ...inboxPage, view: NotificationsSidePanel });

/** The inbox at the edge of a wide screen, beside the page from which it was opened. */
function NotificationsSidePanel({ actions }: { actions: NotificationsBloc }) {
  const close = useClosePage();
  const closeByEscape = ({ key }: KeyboardEvent) => key === 'Escape' && close();
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: Escape works wherever the focus is
    <div className={css.screen} onKeyDown={closeByEscape}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: Escape and the close button do the same for keyboards */}
      {/* biome-ignore lint/a11y/useKeyWithClickEvents: Escape and the close button do the same for keyboards */}
      <div className={css.barrier} onClick={() => close()} />
      <div className={css.panel}>
        <NotificationListView actions={actions} />
      </div>
    </div>
  );
}
