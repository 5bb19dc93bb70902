/*
 * Holds what is known of one featured app and handles three events: fetching its full record,
 * checking whether it is on the phone, and opening it. The app given to the constructor is the
 * first state, and its id is what the fetch goes by; a successful fetch replaces it, so later
 * events work with the fuller record. A failed fetch keeps the app and adds the message.
 */
import { Bloc, type Handlers } from '#core/Bloc.ts';
import { RequestStatus } from '#data/models/enumerations.ts';
import type { FeaturedApp } from '#data/models/featuredApp.ts';
import { type AnalyticsService, sectionOpenedParams } from '#frame/analytics/AnalyticsService.ts';
import { isApplePhone } from '#platform/device.ts';
import { isAppInstalled, type OtherApp, openApp } from '#platform/otherApps.ts';
import { openExternalUrl } from '#ui/links/openLink.ts';
import type { FeaturedAppsRepository } from './FeaturedAppsRepository.ts';

type FeaturedAppDetailsEvent =
  | { type: 'LoadFeaturedAppEvent' }
  | { type: 'CheckAppInstalledEvent' }
  /** Opens the app, or the store where it can be had. */
  | { type: 'OpenFeaturedAppEvent' };

interface FeaturedAppDetailsState {
  readonly app: FeaturedApp;
  readonly status: RequestStatus;
  readonly message: string | null;
  readonly isInstalled: boolean;
}

/** Presents one app that works with the user's vehicle. */
export class FeaturedAppDetailsBloc extends Bloc<FeaturedAppDetailsEvent, FeaturedAppDetailsState> {
  readonly #repository: FeaturedAppsRepository;
  readonly #analytics: AnalyticsService;

  /** What is known of the app already shows at once. */
  constructor(app: FeaturedApp, repository: FeaturedAppsRepository, analytics: AnalyticsService) {
    super({ app, status: RequestStatus.notRequested, message: null, isInstalled: false });
    this.#repository = repository;
    this.#analytics = analytics;
  }

  protected readonly on: Handlers<FeaturedAppDetailsEvent> = {
    LoadFeaturedAppEvent: async () => {
      this.emit(this.copy({ status: RequestStatus.requesting }));
      const result = await this.#repository.fetchFeaturedApp(this.state.app.id);
      this.emit(
        result.ok
          ? this.copy({ status: RequestStatus.completedWithSuccess, app: result.value })
          : this.copy({ status: RequestStatus.completedWithFailure, message: result.failure.message }),
      );
    },

    CheckAppInstalledEvent: async () => {
      // The await stands inside the argument, so copy runs after the answer and starts from the
      // state of that moment. A fetch that ended meanwhile is not undone.
      this.emit(this.copy({ isInstalled: await isAppInstalled(onPhone(this.state.app)) }));
    },

    OpenFeaturedAppEvent: async () => {
      const { app, isInstalled } = this.state;
      // Goes by the last check, not by whether the app opens below; before a check has answered,
      // isInstalled is false and the click is counted.
      if (!isInstalled) this.#analytics.executeEvent('appInstallClick', sectionOpenedParams(app.title ?? ''));
      if (await openApp(onPhone(app))) return;
      // An Apple phone gets no Android address, even if that is the only one. Elsewhere, the web
      // included, the Android store comes first and the iOS one fills in.
      const store = isApplePhone() ? app.ios_store_url : (app.android_store_url ?? app.ios_store_url);
      await openExternalUrl(store ?? '');
    },
  };
}

/**
 * Stands below the class, which works because handlers read it only when they run, after the
 * module has been evaluated.
 */
const onPhone = ({ android_package_name, ios_scheme_name }: FeaturedApp): OtherApp => ({
  androidPackage: android_package_name,
  scheme: ios_scheme_name,
});
