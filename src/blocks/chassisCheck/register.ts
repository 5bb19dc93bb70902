/*
 * Tells the locator how to build an AddCarBloc; its repository, user and home sections are looked
 * up only when the factory runs, not on import.
 */
import '#blocks/vehicles/register.ts';
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { HomeSectionsCubit } from '#frame/home/HomeSectionsCubit.ts';
import { get, registerFactory } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { AddCarBloc } from './AddCarBloc.ts';

registerFactory(AddCarBloc, () => {
  return new AddCarBloc({
    vehicles: get(MyVehiclesRepository),
    user: get(UserDataCubit),
    homeSections: get(HomeSectionsCubit),
  });
});
