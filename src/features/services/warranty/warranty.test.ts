import { expect, test, vi } from 'vitest';
import { failure } from '#core/Result.ts';
import { type UserVehicle, vehicleFromJson } from '#data/models/vehicle.ts';
import { registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { ExtendedWarrantyRequestCubit } from './ExtendedWarrantyRequestCubit.ts';

registerSingle(NavigationService, () => new NavigationService());
const vehicle = (warranty_extendable: boolean): UserVehicle => vehicleFromJson({ id: 5, warranty_extendable });

test.each([
  ['has arrived when the vehicle can no longer be extended', false, true],
  ['may be sent again by somebody who knows about it', true, false],
])('a request whose answer was lost %s', async (_, extendable, isSent) => {
  const submitExtendWarrantyRequest = async () => failure({ kind: 'unexpected', message: '', serverLikelyDown: false });
  const collaborators = {
    warranties: { submitExtendWarrantyRequest },
    user: { refreshSignedInUser: async () => true, state: { user: { cars: [vehicle(extendable)] } } },
    analytics: { executeEvent: () => undefined },
  };
  const contact = { firstName: '', lastName: '', email: '', phoneCode: '', phoneNumber: '', country: null };
  const warranty = new ExtendedWarrantyRequestCubit(collaborators as never, { vehicle: vehicle(true), contact });
  const sending: boolean[] = [];
  warranty.subscribe(state => sending.push(state.isSending));
  warranty.add({ type: 'SubmitWarrantyRequestEvent' });
  await vi.waitFor(() => expect(sending).toEqual([true, false]));
  expect(warranty.state.isSent).toBe(isSent);
  expect(modals.state).toHaveLength(isSent ? 0 : 1);
});
