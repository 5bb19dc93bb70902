import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { AuthRepository } from './AuthRepository.ts';

/** What the welcome page needs comes with the app itself, all else of this feature with its first other page. */
registerSingle(AuthRepository, () => new AuthRepository(get(ApiClient)));
