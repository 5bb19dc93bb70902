/*
 * Hands the analytics service functions rather than values, so the cubits are looked up and their
 * state read when an event asks, not while the service is built.
 */
import type { CountryConfig } from '#data/models/country.ts';
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { AnalyticsService } from './AnalyticsService.ts';

export function registerAnalytics(appCountry: () => CountryConfig | null): void {
  registerSingle(AnalyticsService, () => {
    return new AnalyticsService({
      user: () => get(UserDataCubit).state,
      appData: () => get(AppDataCubit).state,
      appCountry,
    });
  });
}
