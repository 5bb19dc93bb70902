/*
 * Runs the blocks' own register modules through bare imports, then registers three repositories
 * under their classes. Importing this module is enough to do it all; each factory looks up the
 * ApiClient only when the factory itself is called.
 */
import '#blocks/branchMap/register.ts';
import '#blocks/photos/attachments/register.ts';
import '#blocks/roadside/register.ts';
import '#blocks/vehicles/register.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { CustomerServicesRepository } from './CustomerServicesRepository.ts';
import { TradeInRepository } from './tradeIn/TradeInRepository.ts';
import { ExtendedWarrantyRepository } from './warranty/ExtendedWarrantyRepository.ts';

registerSingle(CustomerServicesRepository, () => new CustomerServicesRepository(get(ApiClient)));
registerSingle(TradeInRepository, () => new TradeInRepository(get(ApiClient)));
registerSingle(ExtendedWarrantyRepository, () => new ExtendedWarrantyRepository(get(ApiClient)));
