/*
 * Tells the locator how to build the address repository; importing it is enough.
 */
import '#blocks/oneTimeCode/register.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { AddressRepository } from './AddressRepository.ts';

registerSingle(AddressRepository, () => new AddressRepository(get(ApiClient)));
