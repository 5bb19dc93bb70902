/*
 * Tells the locator how to build the two blocs and the cubit behind the registration pages.
 * Importing it is enough, for the registrations run as the module loads. The repositories are
 * looked up inside the callbacks, so when something is built and not before.
 */
import '#blocks/chassisCheck/register.ts';
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { AuthRepository } from '#features/auth/AuthRepository.ts';
import { CarFamilyCubit } from '#features/auth/carFamily/CarFamilyCubit.ts';
import { ModelOfInterestBloc } from '#features/auth/modelOfInterest/ModelOfInterestBloc.ts';
import '#features/auth/registerWelcome.ts';
import { get, registerFactory } from '#frame/locator.ts';
import { UserRepository } from '#frame/user/UserRepository.ts';
import { RegistrationBloc } from './RegistrationBloc.ts';

registerFactory(RegistrationBloc, () => {
  return new RegistrationBloc({ auth: get(AuthRepository), users: get(UserRepository) });
});
registerFactory(ModelOfInterestBloc, () => new ModelOfInterestBloc(get(MyVehiclesRepository), get(UserRepository)));
registerFactory(CarFamilyCubit, () => new CarFamilyCubit(get(AuthRepository)));
