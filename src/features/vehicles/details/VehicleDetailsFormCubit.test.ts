/*
 * Checks that a save reaches its end even if the form is closed while it runs. The first case has
 * the server refuse the change, and the user must see the message. In the second the answer is
 * lost, but the profile fetched afterwards shows the change, so it counts as made.
 */
import { expect, test } from 'vitest';
import { failure, success } from '#core/Result.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { VehicleDetailsFormCubit } from './VehicleDetailsFormCubit.ts';

const vehicle = vehicleFromJson({ id: 1, name: 'Dune', registration_expire_at: '2027-04-20' });
/** As the backend writes what the form sends. */
const saved = vehicleFromJson({
  ...{ id: 1, name: null, plate: 'D 1', registration_expire_at: '2027-05-20T00:00:00.000Z' },
  ...{ customer_type: 'Owner', purchased_as: 'new_vehicle' },
});

test.each([
  ['refused', failure({ kind: 'server', message: 'Not now', code: 'no' } as const), 'Not now'],
  ['made, though the answer was lost', failure({ kind: 'unexpected', message: 'Lost', serverLikelyDown: false }), null],
])('a change that is %s is known to whoever has left the form', async (_, answer, message) => {
  // Stands in for the backend's profile: the old vehicle after a refusal, the changed one after a
  // lost answer.
  const fetchUserRequest = async () => success({ ...emptyUserProfile, id: 7, cars: [message ? vehicle : saved] });
  const user = new UserDataCubit({ fetchUserRequest } as never, () => null);
  user.setSignedInUser(7, { ...emptyUserProfile, id: 7, cars: [vehicle] });
  const form = new VehicleDetailsFormCubit(vehicle, { updateCarInfo: async () => answer } as never, user);
  form.change({ registration: { day: '2027-05-20', isReminderWanted: false } });
  // Typed without the space that the stored plate has, and with an empty name where the stored one
  // is null. Both must still be recognised as equal.
  const saving = form.save('', 'D1');
  // Closes the form before the save is awaited, as leaving the page would.
  form.close();
  await saving;
  expect([messageStrip.state, user.state.user.cars[0]?.name]).toEqual([message, message ? 'Dune' : null]);
  // The message strip is shared by the cases. Left showing, "Not now" would make the second case
  // fail, as it expects no message.
  messageStrip.hide();
});
