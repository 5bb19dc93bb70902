/*
 * Importing this module is enough to make the repository available through the locator.
 */
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { FeaturedAppsRepository } from './FeaturedAppsRepository.ts';

registerSingle(FeaturedAppsRepository, () => new FeaturedAppsRepository(get(ApiClient)));
