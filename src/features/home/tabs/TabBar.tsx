/*
 * Draws a button for each tab in the order of allTabs, with the details from dashboardTabs. It
 * keeps no state: the parent says which tab is current and hears of each tap. The layout changes
 * the styling and whether the profile button stands above the tabs.
 */
import { allTabs, type DashboardTab } from '#frame/navigation/tabs.ts';
import { useTexts } from '#l10n/useTexts.ts';
import { Icon } from '#ui/assets/Icon.tsx';
import { ProfileHeaderButton } from '#ui/frames/ProfileHeaderButton.tsx';
import { useLayout } from '#ui/theme/useLayout.ts';
import { dashboardTabs } from './dashboardTabs.ts';
import css from './TabBar.module.css';

interface TabBarProps {
  currentTab: DashboardTab;
  /**
   * Also called for the tab that is already shown; the receiver decides what that means.
   */
  onTap: (tab: DashboardTab) => void;
}

/** Lies below the pages of a phone and beside those of a wide screen. */
export function TabBar({ currentTab, onTap }: TabBarProps) {
  const { text } = useTexts();
  const { isCompactLayout } = useLayout();
  return (
    <nav className={isCompactLayout ? css.bar : css.rail}>
      {!isCompactLayout && <ProfileHeaderButton />}
      {allTabs.map(tab => {
        // The same key identifies the button to React and marks it as a target for the tour.
        const { key, label, icon } = dashboardTabs[tab];
        return (
          <button
            key={key}
            data-coach-mark={key}
            type="button"
            className={css.item}
            aria-current={tab === currentTab && 'page'}
            onClick={() => onTap(tab)}
          >
            <Icon path={icon} className={css.icon} />
            {text(label)}
          </button>
        );
      })}
    </nav>
  );
}
