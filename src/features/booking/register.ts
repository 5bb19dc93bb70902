import '#blocks/branchMap/register.ts';
import { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get, registerFactory } from '#frame/locator.ts';
import { LocatorBloc } from './locator/LocatorBloc.ts';

registerFactory(LocatorBloc, () => new LocatorBloc(get(LocatorRepository), get(AnalyticsService)));
