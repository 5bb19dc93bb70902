import '#blocks/addresses/register.ts';
import '#blocks/branchMap/register.ts';
import '#blocks/photos/attachments/register.ts';
import '#blocks/vehicles/register.ts';
import { AddressRepository } from '#blocks/addresses/AddressRepository.ts';
import { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { LocatorRepository } from '#blocks/branchMap/LocatorRepository.ts';
import { userContactInfo } from '#blocks/contact/contactInfo.ts';
import { AttachmentRepository } from '#blocks/photos/attachments/AttachmentRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { AppointmentCubit } from './appointment/AppointmentCubit.ts';
import { BookAServiceBloc } from './book/BookAServiceBloc.ts';
import { LocatorBloc } from './locator/LocatorBloc.ts';
import { ServicesRepository } from './ServicesRepository.ts';
import { BookTestDriveBloc } from './testDrive/BookTestDriveBloc.ts';

registerSingle(ServicesRepository, () => new ServicesRepository(get(ApiClient)));
registerFactory(LocatorBloc, () => new LocatorBloc(get(LocatorRepository), get(AnalyticsService)));
registerFactory(BookTestDriveBloc, () => new BookTestDriveBloc(get(ServicesRepository), get(AnalyticsService)));
registerFactory(AppointmentCubit, () => new AppointmentCubit(get(ServicesRepository)));
registerFactory(BookAServiceBloc, () => {
  const backend = {
    services: get(ServicesRepository),
    booked: get(BookedServices),
    locator: get(LocatorRepository),
    addresses: get(AddressRepository),
    attachments: get(AttachmentRepository),
    analytics: get(AnalyticsService),
  };
  const { currentCar: vehicle } = get(UserDataCubit).state.user;
  return new BookAServiceBloc(backend, get(AppointmentCubit), { vehicle, contactInfo: userContactInfo() });
});
