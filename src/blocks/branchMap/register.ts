/*
 * Tells the locator how to build the LocatorRepository, around the ApiClient it holds.
 */
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { LocatorRepository } from './LocatorRepository.ts';

registerSingle(LocatorRepository, () => new LocatorRepository(get(ApiClient)));
