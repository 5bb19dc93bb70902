/*
 * Registers how the repository and the bloc of roadside help are built. The bloc has to be a
 * single instance, because its isRequesting state can hold back a second case only if everybody
 * shares it.
 */
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { RoadsideAssistanceBloc } from './RoadsideAssistanceBloc.ts';
import { RoadsideCaseRepository } from './RoadsideCaseRepository.ts';

registerSingle(RoadsideCaseRepository, () => new RoadsideCaseRepository(get(ApiClient)));
registerSingle(RoadsideAssistanceBloc, () => {
  return new RoadsideAssistanceBloc(get(RoadsideCaseRepository), get(NavigationService), get(AnalyticsService));
});
