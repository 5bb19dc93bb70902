import '#blocks/roadside/register.ts';
import '#blocks/vehicles/register.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { CustomerServicesRepository } from './CustomerServicesRepository.ts';
import { FaqBloc } from './faq/FaqBloc.ts';

registerSingle(CustomerServicesRepository, () => new CustomerServicesRepository(get(ApiClient)));
registerFactory(FaqBloc, () => new FaqBloc(get(CustomerServicesRepository), get(AnalyticsService)));
