/*
 * Asks the backend which version of the app it wants and keeps the outcome in two public fields.
 * The request can be sent early and is then picked up by the later fetch; either way the fields
 * are set before the promise resolves. Opening the screen doesn't check the flag: that is up to
 * the caller, who should await the fetch first, as the live version is reported along.
 */
import { type AppVersionInfo, appVersionInfoFromJson } from '#data/models/appContent.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { appConfig } from '#frame/configuration.ts';
import type { NavigationService } from '#frame/navigation/NavigationService.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import type { ApiResult } from '#frame/network/guardedApiCall.ts';
import { osVersionText } from '#platform/device.ts';
import { isAppOutdated, liveVersionOf } from './versions.ts';

interface Collaborators {
  api: ApiClient;
  analytics: AnalyticsService;
  navigation: NavigationService;
}

/** Whether the app may still be used, as the backend last said. */
export class ForceUpdateStatus {
  isUpdateRequired = false;
  liveVersion: string = appConfig.appVersion;
  readonly #with: Collaborators;
  #askedAhead: Promise<ApiResult<AppVersionInfo>> | null = null;

  constructor(collaborators: Collaborators) {
    this.#with = collaborators;
  }

  /** The answer takes a while: the start asks for it before it can use it. */
  askAhead(): void {
    this.#askedAhead = this.#ask();
  }

  fetchForceUpdateInfo(): Promise<ApiResult<AppVersionInfo>> {
    const answer = this.#askedAhead ?? this.#ask();
    // The early answer serves one call only. The next one asks anew, so a failure isn't handed out
    // again.
    this.#askedAhead = null;
    return answer;
  }

  async #ask(): Promise<ApiResult<AppVersionInfo>> {
    const result = await this.#with.api.ask({
      method: 'GET',
      path: '/force_update',
      read: appVersionInfoFromJson,
      isForEverybody: true,
    });
    // A failure changes neither field, so an app that can't reach the backend keeps the last
    // verdict, at first that no update is required.
    if (result.ok) {
      this.liveVersion = liveVersionOf(result.value);
      this.isUpdateRequired = isAppOutdated(result.value);
    }
    return result;
  }

  /** Leaves nothing but the way to the store. */
  openForceUpdateScreen(): void {
    const { analytics, navigation } = this.#with;
    const versions = { version: appConfig.appVersion, live_version: this.liveVersion, os: osVersionText() };
    analytics.executeEvent('splashForceUpdateScreenViewed', versions);
    navigation.goToRoute('/forceUpdate');
  }
}
