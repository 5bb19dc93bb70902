import { get, registerSingle } from '#frame/locator.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { MyVehiclesRepository } from './MyVehiclesRepository.ts';

registerSingle(MyVehiclesRepository, () => new MyVehiclesRepository(get(ApiClient)));
