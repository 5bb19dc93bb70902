/*
 * Handles taps on tabs and requests for the tour. A tap passes several gates in order: a running
 * tour, the permission for client care, then a required update. Only after these does it switch
 * tabs or take the shown tab back to its root. The state is a single flag that the tour handler
 * sets and both handlers check.
 */
import { openVerificationStep } from '#blocks/vehicles/openVerificationStep.ts';
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { MenuActionStatus } from '#data/models/enumerations.ts';
import { type AnalyticsService, sectionOpenedParams } from '#frame/analytics/AnalyticsService.ts';
import type { ForceUpdateStatus } from '#frame/appVersion/ForceUpdateStatus.ts';
import type { ServicesMenuCubit } from '#frame/home/ServicesMenuCubit.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import { type DashboardTab, tabRoots } from '#frame/navigation/tabs.ts';
import { preferences } from '#frame/storage/preferences.ts';
import type { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { mayLeaveFor } from '#ui/pages/mayLeaveFor.ts';
import { dashboardTabs } from './dashboardTabs.ts';

/** `UpdateTabEvent`: the user tapped a tab. */
type DashboardEvent = { type: 'UpdateTabEvent'; tab: DashboardTab } | { type: 'ShowTutorialEvent' };

interface DashboardState {
  /** While the tour points at the tabs, they don't react. */
  readonly showTutorial: boolean;
}

/**
 * Handed in by the constructor instead of being looked up, so a test can pass its own tour.
 */
interface Collaborators {
  analytics: AnalyticsService;
  forceUpdate: ForceUpdateStatus;
  navigation: NavigationService;
  servicesMenu: ServicesMenuCubit;
  user: UserDataCubit;
  /** Answers whether the user has seen the tour or chosen to skip it. */
  showTour: () => Promise<boolean>;
}

/** Decides what a tap on a tab does. Which tab is shown, the navigation service knows. */
export class DashboardBloc extends Bloc<DashboardEvent, DashboardState> {
  readonly #with: Collaborators;

  /**
   * Set up before the constructor assigns `#with`. That works because the handlers read it only
   * when an event arrives.
   */
  protected readonly on: Handlers<DashboardEvent> = {
    UpdateTabEvent: async ({ tab }) => {
      const { analytics, forceUpdate, navigation } = this.#with;
      const isShown = navigation.state.tab === tab;
      if (this.state.showTutorial) return;
      if (!isShown) {
        // Checked only when coming from another tab. A refusal ends the tap before the click is
        // logged and before an update is considered.
        if (tab === 'clientCare' && !this.#mayOpenClientCare()) return;
        analytics.executeEvent(dashboardTabs[tab].clickEvent, sectionOpenedParams(tab));
      }
      // A required update takes the place of any navigation, though a tap on another tab has been
      // logged by now. Without one, another tab comes forward with its pages kept, while the shown
      // tab goes to its root if mayLeaveFor agrees.
      if (forceUpdate.isUpdateRequired) forceUpdate.openForceUpdateScreen();
      else if (!isShown) navigation.selectTab(tab);
      else if (await mayLeaveFor(tabRoots[tab])) navigation.goToRoute(tabRoots[tab]);
    },

    ShowTutorialEvent: async () => {
      // The flag is set before the first await, so a second request finds it and is ignored.
      if (this.state.showTutorial) return;
      this.emit({ showTutorial: true });
      try {
        // After a tour that was interrupted the preference is left as it was.
        if (await this.#with.showTour()) void preferences.set('dont_show_tutorial', true);
      } finally {
        // Runs even if the tour fails; otherwise the tabs would stop reacting for good.
        this.emit({ showTutorial: false });
      }
    },
  };

  constructor(collaborators: Collaborators) {
    super({ showTutorial: false });
    this.#with = collaborators;
  }

  /**
   * More than a question: for a restricted entry it may also lead the user to the missing step. A
   * menu without a client care entry counts as open.
   */
  #mayOpenClientCare(): boolean {
    switch (this.#with.servicesMenu.clientCareMenuItem?.status) {
      case MenuActionStatus.disable:
        return false;
      case MenuActionStatus.restricted:
        return !openVerificationStep(this.#with.user.state.user.currentCar, 'restrictedMenu');
      default:
        return true;
    }
  }
}
