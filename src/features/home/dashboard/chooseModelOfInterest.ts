/*
 * Loads the models of the user's family, offers them in a picker as demo vehicles and saves the
 * one chosen. The two requests run under the page cover, and a failure of either ends in a toast.
 * The steps run strictly in turn, and an early return at one skips the rest.
 */
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { showVehiclePicker } from '#blocks/vehicles/VehiclePickerSheet.tsx';
import { demoVehicleOf } from '#data/models/vehicle.ts';
import { get } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { pageCover } from '#frame/pageCover.ts';
import { saveModelOfInterest } from '#frame/user/saveModelOfInterest.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { showToastMessage } from '#ui/dialogs/toast.ts';

/** Lets an explorer choose another model of his family, whose home he sees from then on. */
export async function chooseModelOfInterest(): Promise<void> {
  // Taken before the first wait, so that no picker opens over another page if the user moves on
  // while the models load.
  const isStillHere = get(NavigationService).watchPlace();
  const { model, currentCar } = get(UserDataCubit).state.user;

  const models = await pageCover.during(get(MyVehiclesRepository).fetchFamilyModels(model?.family_id ?? null));
  if (!models.ok) return showToastMessage(models.failure.message);
  if (!isStillHere()) return;
  const vehicles = models.value.map(demoVehicleOf);
  const chosen = await showVehiclePicker({ vehicles, selected: currentCar, showAddButton: true });
  // Closing the picker or choosing the present model leaves nothing to save.
  if (!chosen || chosen.id === model?.id) return;

  const saved = await pageCover.during(saveModelOfInterest(chosen.id));
  if (!saved.ok) showToastMessage(saved.failure.message);
}
