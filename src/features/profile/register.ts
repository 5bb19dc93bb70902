/*
 * Registers the interests repository with the locator, with a factory that looks up its two
 * dependencies when called.
 */
import { AppDataCubit } from '#frame/appData/AppDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { InterestsRepository } from './interests/InterestsRepository.ts';

registerSingle(InterestsRepository, () => new InterestsRepository(get(ApiClient), get(AppDataCubit)));
