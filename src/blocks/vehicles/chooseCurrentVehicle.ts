import { get } from '#frame/locator.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { MyVehiclesBloc } from './MyVehiclesBloc.ts';
import { showVehiclePicker } from './VehiclePickerSheet.tsx';

/** Lets the user choose with which of his vehicles the whole app works. */
export async function chooseCurrentVehicle(): Promise<void> {
  const user = get(UserDataCubit);
  const { cars, currentCar } = user.state.user;
  const vehicle = await showVehiclePicker({ vehicles: cars, selected: currentCar, showAddButton: true });
  if (!vehicle || vehicle.id === currentCar?.id) return;
  get(MyVehiclesBloc).add({ type: 'SelectCarEvent', vehicle });
  user.selectCurrentVehicle(vehicle);
}
