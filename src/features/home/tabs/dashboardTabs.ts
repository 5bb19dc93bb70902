/*
 * Holds what the tab bar, the bloc and the tour need to know about each tab. The Record type makes
 * the compiler demand an entry for every tab.
 */
import type { FireBaseEventName } from '#frame/analytics/events.ts';
import type { DashboardTab } from '#frame/navigation/tabs.ts';
import type { TextKey } from '#l10n/texts.ts';
import type { AssetPath } from '#ui/assets/assetUrl.ts';

interface TabDetails {
  /** By which the tour finds it. */
  key: string;
  /**
   * The key of a text, not the text itself: the tab bar looks it up as it renders.
   */
  label: TextKey;
  icon: AssetPath;
  /**
   * Logged when a tap comes from another tab, and when the tour opens the settings.
   */
  clickEvent: FireBaseEventName;
}

export const dashboardTabs: Readonly<Record<DashboardTab, TabDetails>> = {
  home: {
    key: 'keyTabHome',
    label: 'home',
    icon: 'assets/images/icons/dashboard/menu_home.svg',
    clickEvent: 'homeDashboardTabClick',
  },
  myVehicles: {
    key: 'keyTabMyVehicle',
    label: 'myVehicles',
    icon: 'assets/images/icons/dashboard/menu_vehicle_vesmar.svg',
    clickEvent: 'myVehicleDashboardTabClick',
  },
  clientCare: {
    key: 'keyTabClientCare',
    label: 'clientCare',
    icon: 'assets/images/icons/dashboard/menu_client_care.svg',
    clickEvent: 'clientCareDashboardTabClick',
  },
  more: {
    key: 'keyTabMore',
    label: 'more',
    icon: 'assets/images/icons/dashboard/menu_more.svg',
    clickEvent: 'settingsInfoDashboardTabClick',
  },
};
