/*
 * Registers what the booking pages need: the imported blocks register themselves first, then
 * ServicesRepository, whose factory looks up ApiClient when it runs.
 */
import '#blocks/addresses/register.ts';
import '#blocks/branchMap/register.ts';
import '#blocks/photos/attachments/register.ts';
import '#blocks/vehicles/register.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { ServicesRepository } from './ServicesRepository.ts';

registerSingle(ServicesRepository, () => new ServicesRepository(get(ApiClient)));
