import '#blocks/chassisCheck/register.ts';
import '#blocks/vehicles/register.ts';
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { RegistrationCardUploadBloc } from './card/RegistrationCardUploadBloc.ts';
import { GuidesRepository } from './GuidesRepository.ts';
import { VehicleGalleryApi } from './gallery/VehicleGalleryApi.ts';
import { GuidesCubit } from './guides/GuidesCubit.ts';
import { TutorialVideosCubit } from './tutorials/TutorialVideosCubit.ts';

registerSingle(VehicleGalleryApi, () => new VehicleGalleryApi(get(ApiClient)));
registerSingle(GuidesRepository, () => new GuidesRepository(get(ApiClient)));
registerFactory(GuidesCubit, () => new GuidesCubit(get(GuidesRepository), get(AnalyticsService)));
registerFactory(TutorialVideosCubit, () => new TutorialVideosCubit(get(GuidesRepository), get(UserDataCubit)));

registerFactory(RegistrationCardUploadBloc, () => {
  return new RegistrationCardUploadBloc({
    vehicles: get(MyVehiclesRepository),
    user: get(UserDataCubit),
    homeSections: get(HomeSectionsCubit),
  });
});
