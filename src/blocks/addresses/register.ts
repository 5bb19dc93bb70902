import '#blocks/oneTimeCode/register.ts';
import { OtpRepository } from '#blocks/oneTimeCode/OtpRepository.ts';
import { get, registerFactory, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { AddressRepository } from './AddressRepository.ts';
import { SavedAddressesBloc } from './list/SavedAddressesBloc.ts';

registerSingle(AddressRepository, () => new AddressRepository(get(ApiClient)));
registerFactory(SavedAddressesBloc, () => new SavedAddressesBloc(get(AddressRepository), get(OtpRepository)));
