import '#blocks/branchMap/register.ts';
import '#blocks/photos/attachments/register.ts';
import '#blocks/roadside/register.ts';
import '#blocks/vehicles/register.ts';
import { userContactInfo } from '#blocks/contact/contactInfo.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { CustomerServicesRepository } from './CustomerServicesRepository.ts';
import { FaqBloc } from './faq/FaqBloc.ts';
import { TradeInFormBloc } from './tradeIn/TradeInFormBloc.ts';
import { TradeInRepository } from './tradeIn/TradeInRepository.ts';
import { ExtendedWarrantyRepository } from './warranty/ExtendedWarrantyRepository.ts';

registerSingle(CustomerServicesRepository, () => new CustomerServicesRepository(get(ApiClient)));
registerFactory(FaqBloc, () => new FaqBloc(get(CustomerServicesRepository), get(AnalyticsService)));

registerSingle(TradeInRepository, () => new TradeInRepository(get(ApiClient)));
registerFactory(TradeInFormBloc, () => {
  const owner = { tradeInVehicle: get(UserDataCubit).state.user.currentCar, contact: userContactInfo() };
  return new TradeInFormBloc(get(TradeInRepository), get(AnalyticsService), owner);
});

registerSingle(ExtendedWarrantyRepository, () => new ExtendedWarrantyRepository(get(ApiClient)));
