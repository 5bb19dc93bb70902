/*
 * Checks where an entry of the guides leads by running openGuide with a navigation service whose
 * pushRoute is spied on and does nothing. The locator hands out that service and a fixed country,
 * so they have to be registered before openGuide runs. Categories and vehicles are built from
 * JSON, so the parsing takes part in each case.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { guideCategoriesFromJson } from '#data/models/guide.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { openGuide } from './openGuide.ts';

const navigation = new NavigationService();
const pushRoute = vi.spyOn(navigation, 'pushRoute').mockResolvedValue(undefined);
registerSingle(NavigationService, () => navigation);
// The slash in the code shows whether it is encoded: unescaped it would split the path in two.
registerSingle(LocationDataCubit, () => ({ effectiveAppCountry: { code: 'A/E' } }) as unknown as LocationDataCubit);
vi.stubGlobal('window', { location: { origin: 'https://app.example' } });

// The spy is shared, and the tests read its first call, so calls of an earlier case must be gone.
// Clearing keeps the mocked result.
beforeEach(() => pushRoute.mockClear());

/**
 * The pattern is a string that becomes a regular expression, hence the escaped question marks. The
 * ampersand of V&1 has to arrive as %26, or it would start a new parameter.
 */
const history = { initialUrl: expect.stringMatching('/i18n/vehicle/A%2FE\\?back=/lookup\\?vin=V%261$') };

// The cases follow the order of choice. A label with the guide word opens the manual, and the link
// once the manual is empty. The service history has a manual too, but no label, so the manual does
// not count. A link that is the text null gives way to the content id.
test.each([
  ['warranty', { button_label: 'View Guide', link: '/page' }, '/manual', '/kvxWebView', { url: '/manual' }],
  ['warranty', { button_label: 'View Guide', link: '/page' }, '', '/kvxWebView', { url: '/page' }],
  ['online_service_history', { link: '/page' }, '/manual', '/extendWarranty', history],
  ['roadside_assisstance', { link: 'null', content_id: 5 }, '', '/home/web_content_page', { contentId: 5 }],
  ['remote_app', {}, '', '/home/featuredApp', { id: 9 }],
])('an entry of %s, %j, with the manual "%s" opens %s', (category_key, entry, car_manual, path, args) => {
  open(category_key, entry, car_manual);
  const [call] = pushRoute.mock.calls;
  // The match is partial, so further arguments such as the title may be there unchecked.
  expect(call?.[0]).toBe(path);
  expect(call?.[1]).toMatchObject(args);
});

test('an entry that leads nowhere says so', () => {
  open('warranty', {}, '');
  expect(pushRoute).not.toHaveBeenCalled();
  expect(messageStrip.state).toContain('Content is unavailable');
});

function open(category_key: string, details: object, car_manual: string) {
  const [category] = guideCategoriesFromJson([{ id: 1, name: 'Guide', category_key, guides: [{ id: 2, ...details }] }]);
  const [entry] = category?.guides ?? [];
  if (!category || !entry) throw new Error('The category has lost its entry.');
  openGuide(
    entry,
    category,
    vehicleFromJson({ id: 1, vin: 'V&1', model: { id: 3, car_manual, featured_apps: [{ id: 9, app_key: 'remote' }] } }),
  );
}
