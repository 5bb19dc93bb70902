import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { LocatorRepository } from './LocatorRepository.ts';
import { PreferredShowroomBloc } from './showroom/PreferredShowroomBloc.ts';

registerSingle(LocatorRepository, () => new LocatorRepository(get(ApiClient)));
registerFactory(PreferredShowroomBloc, () => new PreferredShowroomBloc(get(LocatorRepository)));
