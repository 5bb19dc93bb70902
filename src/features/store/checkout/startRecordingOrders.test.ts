import { expect, test, vi } from 'vitest';
import { emptyUserProfile } from '#data/models/user.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { registerServices } from '#frame/registerServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { OrderRecorder } from './OrderRecorder.ts';
import { startRecordingOrders } from './startRecordingOrders.ts';

test('a missing order is looked for when its user signs in, not with each change of his data', () => {
  const settle = vi.fn();
  registerServices();
  registerSingle(OrderRecorder, () => ({ settle }) as never);
  startRecordingOrders();
  // Starting has already called settle once; without clearing that, the count after the sign-in
  // would be off.
  settle.mockClear();
  const user = get(UserDataCubit);
  user.setSignedInUser(7, { ...emptyUserProfile, id: 7 });
  expect(settle).toHaveBeenCalledOnce();
  user.setPhoneConfirmedAt('2027-01-02');
  expect(settle).toHaveBeenCalledOnce();
});
