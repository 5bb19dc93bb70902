import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { AuthRepository } from './AuthRepository.ts';
import { PreLoginBloc } from './prelogin/PreLoginBloc.ts';

/** What the welcome page needs comes with the app itself, all else of this feature with its first other page. */
registerSingle(AuthRepository, () => new AuthRepository(get(ApiClient)));
registerFactory(PreLoginBloc, () => new PreLoginBloc(get(AppDataCubit), get(AuthRepository)));
