import type { AppVersionInfo } from '#data/models/appContent.ts';
import { appConfig } from '#frame/configuration.ts';
import { isApplePhone } from '#platform/device.ts';

/** The newest app in the store of this device, as far as the backend says. Each store has its own. */
export const liveVersionOf = ({ android_version, ios_version }: AppVersionInfo): string =>
  (isApplePhone() ? ios_version : android_version) ?? '';

/** Whether the backend asks for a newer app than this one. */
export function isAppOutdated(info: AppVersionInfo, appVersion = appConfig.appVersion): boolean {
  const wanted = versionParts(liveVersionOf(info));
  const own = versionParts(appVersion);
  const firstDifference = wanted.findIndex((part, index) => part !== own[index]);
  return firstDifference >= 0 && (wanted[firstDifference] ?? 0) > (own[firstDifference] ?? 0);
}

/** Three numbers; what is missing or none counts as 0. */
const versionParts = (version: string): number[] =>
  [0, 1, 2].map(index => {
    const part = version.trim().split('.')[index] ?? '';
    return /^\d+$/.test(part) ? Number(part) : 0;
  });
