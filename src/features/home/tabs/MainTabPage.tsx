/*
 * Renders all tabs at once and lets the NavigationService say which is shown. The others stay
 * mounted but inert, so they keep their state and take no focus or clicks. A tap in the bar goes
 * to the DashboardBloc, and the page follows when the navigation changes.
 */
import { useState } from 'react';
import { useHolder } from '#core/useHolder.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { page } from '#frame/navigation/routes.ts';
import { allTabs, type DashboardTab } from '#frame/navigation/tabs.ts';
import { PageStack } from '#ui/pages/PageStack.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { TourStage } from '#ui/tutorial/TourStage.tsx';
import { DashboardBloc } from './DashboardBloc.ts';
import css from './MainTabPage.module.css';
import { TabBar } from './TabBar.tsx';

export default page('tabs', { view: MainTabPage });

/** The four tabs, of which each keeps its pages as the user left them. */
function MainTabPage() {
  const { tab, tabPages } = useHolder(get(NavigationService));
  const { isCompactLayout } = useLayout();
  const [tabs, setTabs] = useState({ current: tab, former: tab });
  // React allows setting state while rendering and renders again at once; the condition ends the
  // loop. Going from home to more gives current 'more' and former 'home'.
  if (tabs.current !== tab) setTabs({ current: tab, former: tabs.current });
  // The current tab is tested first because at the start it is also the former one.
  const placeOf = (one: DashboardTab) => (one === tab ? 'current' : one === tabs.former ? 'former' : 'hidden');
  return (
    <TourStage>
      <div className={isCompactLayout ? css.withBar : css.withRail}>
        <div className={css.tabs}>
          {allTabs.map(one => (
            <div key={one} className={css.tab} data-place={placeOf(one)} inert={one !== tab}>
              <PageStack pages={tabPages[one]} />
            </div>
          ))}
        </div>
        <TabBar currentTab={tab} onTap={next => get(DashboardBloc).add({ type: 'UpdateTabEvent', tab: next })} />
      </div>
    </TourStage>
  );
}
