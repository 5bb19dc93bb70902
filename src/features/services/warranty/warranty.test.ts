import { expect, test, vi } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { emptyUserProfile, type UserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { registerServices } from '#frame/registerServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { ExtendedWarrantyRequestCubit } from './ExtendedWarrantyRequestCubit.ts';

registerServices();

const ownerOf = (warranty_extendable: boolean): UserProfile => ({
  ...emptyUserProfile,
  id: 7,
  cars: [vehicleFromJson({ id: 5, warranty_extendable })],
});

// The columns are extendable before, extendable after, and the expected isSent. Only the change
// from true to false proves arrival; false on both sides proves nothing.
test.each([
  ['has arrived when the vehicle can no longer be extended', true, false, true],
  ['may be sent again by somebody who knows about it', true, true, false],
  ['has not arrived for a vehicle that never could be extended', false, false, false],
])('a request whose answer was lost %s', async (_, before, after, isSent) => {
  // What the user cubit gets when it looks the profile up again after the failure.
  const users = { fetchUserRequest: async () => success(ownerOf(after)) } as unknown as UserRepository;
  const user = new UserDataCubit(users, () => null);
  user.setSignedInUser(7, ownerOf(before));
  const garage = { add: vi.fn() };
  const lost = failure({ kind: 'unexpected', message: '', serverLikelyDown: false });
  const collaborators = {
    warranties: { submitExtendWarrantyRequest: async () => lost },
    user,
    garage,
    analytics: { executeEvent: () => undefined },
  };
  const vehicle = vehicleFromJson({ id: 5, warranty_extendable: before });
  const warranty = new ExtendedWarrantyRequestCubit(collaborators as never, vehicle);
  const sending: boolean[] = [];
  warranty.subscribe(state => sending.push(state.isSending));
  warranty.add({ type: 'SubmitWarrantyRequestEvent' });
  // The closing false arrives together with isSent, so the outcome can be read once both values
  // are recorded.
  await vi.waitFor(() => expect(sending).toEqual([true, false]));
  expect(warranty.state.isSent).toBe(isSent);
  // The garage no longer offers what has been asked for.
  expect(garage.add).toHaveBeenCalledTimes(isSent ? 1 : 0);
  expect(modals.state).toHaveLength(isSent ? 0 : 1);
  // The open dialogs are shared between the cases; one left behind would spoil the next count.
  for (const { id } of modals.state) modals.hasClosed(id);
});
