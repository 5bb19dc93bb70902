/*
 * Tells the locator how to build the vehicle repository, the booked services and the garage's
 * bloc. Importing this module for its effect is enough, as it exports nothing.
 */
import { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { MyVehiclesBloc } from './MyVehiclesBloc.ts';
import { MyVehiclesRepository } from './MyVehiclesRepository.ts';

registerSingle(MyVehiclesRepository, () => new MyVehiclesRepository(get(ApiClient)));
registerSingle(BookedServices, () => new BookedServices(get(MyVehiclesRepository), get(UserDataCubit)));
// The collaborators are fetched inside the factory, when it runs, and not while this module loads.
// The repository and the user cubit are asked for under the same keys as for BookedServices above.
registerSingle(MyVehiclesBloc, () => {
  return new MyVehiclesBloc({
    repository: get(MyVehiclesRepository),
    services: get(BookedServices),
    user: get(UserDataCubit),
    homeSections: get(HomeSectionsCubit),
    navigation: get(NavigationService),
    analytics: get(AnalyticsService),
  });
});
