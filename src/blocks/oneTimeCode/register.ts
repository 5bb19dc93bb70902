/*
 * Importing this module tells the locator how to build an OtpRepository around the ApiClient.
 */
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { OtpRepository } from './OtpRepository.ts';

registerSingle(OtpRepository, () => new OtpRepository(get(ApiClient)));
