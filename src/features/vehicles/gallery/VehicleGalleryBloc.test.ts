/*
 * Runs the real bloc, API, repository and user cubit against a fake client, and tells from the
 * order of HTTP methods whether saving a picture also deletes the owner's photo. Each row gives
 * the image address before the save, the address that the PATCH answers with, and the expected
 * verdict.
 */
import { expect, test, vi } from 'vitest';
import { MyVehiclesRepository } from '#blocks/vehicles/MyVehiclesRepository.ts';
import { success } from '#core/Result.ts';
import { emptyUserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import type { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import type { ApiClient } from '#frame/network/ApiClient.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import type { UserRepository } from '#frame/user/UserRepository.ts';
import { VehicleGalleryApi } from './VehicleGalleryApi.ts';
import { VehicleGalleryBloc } from './VehicleGalleryBloc.ts';

// Stands in for the native storage plugin: writes and removals finish at once and keep nothing.
vi.mock('@capacitor/preferences', () => ({ Preferences: { set: async () => {}, remove: async () => {} } }));

const own = 'https://cars.test/photo.jpg?expires=';

// The first row changes just the query, from expires=1 to expires=2, and must still count as the
// same photo. The third has another path and must not.
test.each([
  ['his own photo is deleted', `${own}1`, `${own}2`, true],
  ['nothing is deleted where there was no photo', null, 'https://cars.test/chosen.png', false],
  ['a photo that another device has sent since stays', `${own}1`, 'https://cars.test/newer.jpg', false],
])('when an owner chooses a picture, %s', async (_, before, after, isDeleted) => {
  const ask = vi.fn(async ({ method }: { method: string }) =>
    success(method === 'PATCH' ? vehicleFromJson({ id: 1, tablet_image_url: after }) : undefined),
  );
  const api = { ask } as unknown as ApiClient;
  const vehicle = vehicleFromJson({ id: 1, tablet_image_url: before });
  const user = new UserDataCubit({} as UserRepository, () => null);
  user.setSignedInUser(7, { ...emptyUserProfile, id: 7, cars: [vehicle] });
  const gallery = new VehicleGalleryBloc(vehicle, {
    gallery: new VehicleGalleryApi(api),
    repository: new MyVehiclesRepository(api),
    user,
    analytics: { executeEvent: () => undefined } as unknown as AnalyticsService,
  });
  // Subscribed before the event goes in, because isSaved holds for a single emission and would be
  // missed afterwards.
  const saved = new Promise<void>(resolve => gallery.subscribe(({ isSaved }) => isSaved && resolve()));
  gallery.add({ type: 'UpdateMainImageEvent' });
  await saved;
  expect(ask.mock.calls.map(([{ method }]) => method)).toEqual(isDeleted ? ['PATCH', 'DELETE'] : ['PATCH']);
});
