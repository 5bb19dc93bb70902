/*
 * Checks the contact actions of a branch, the filter by kind and the comparison of two branches,
 * all on branches read from JSON. Opening links is mocked and analytics is silenced, so an action
 * shows its outcome either in the address passed to openOutside or in the text of the message
 * strip. Both are reset before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { branchesFromJson } from '#data/models/branch.ts';
import type { LocatorTab } from '#data/models/enumerations.ts';
import { AnalyticsService } from '#frame/analytics/AnalyticsService.ts';
import { get } from '#frame/locator.ts';
import { registerServices } from '#frame/registerServices.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { filterBranchesByKind, isSameBranch } from './branches.ts';
import { contactActionsOf } from './contactActions.ts';

/**
 * Hoisted because vitest moves vi.mock above the imports, where its factory would otherwise meet
 * this constant before it is set.
 */
const openOutside = vi.hoisted(() => vi.fn(async () => true));
vi.mock('#platform/links.ts', () => ({ openOutside }));

// Has to come before the spy below, which gets the analytics service from the locator.
registerServices();
vi.spyOn(get(AnalyticsService), 'executeEvent').mockImplementation(() => undefined);
beforeEach(() => {
  openOutside.mockClear();
  messageStrip.hide();
});

const branch = (json: object) => branchesFromJson([json])[0] ?? expect.fail();
const location = { lat: 25, lng: 55 };

// The tab decides on the email: "service" takes service_center_email, "showroom" the plain one. A
// "?" in an address is expected as %3F, as it would otherwise begin the query of the mail link. A
// website without a scheme gets https, and one with http keeps it.
test.each<[string, LocatorTab, object, string]>([
  ['Call', 'parts', { phone: '+971 4 555' }, 'tel:+9714555'],
  ['Call', 'parts', { phone: '' }, 'Contact number for this location is not available'],
  ['Email', 'showroom', { email: 'a?b@example.com', service_center_email: 's@x.com' }, 'mailto:a%3Fb@example.com'],
  ['Email', 'service', { email: 'a@example.com', service_center_email: 's@x.com' }, 'mailto:s@x.com'],
  ['Email', 'showroom', { email: ' ' }, 'Contact number for this location is not available'],
  ['Website', 'showroom', { url: 'vesmar.example.com' }, 'https://vesmar.example.com'],
  ['Website', 'showroom', { url: 'http://vesmar.example.com' }, 'http://vesmar.example.com'],
  ['Website', 'showroom', {}, 'Website URL not available'],
  ['Waze', 'gasStation', { location }, 'https://waze.com/ul?ll=25%2C55'],
])('"%s" in the tab "%s" of %j leads to %s', async (title, tab, json, outcome) => {
  const actions = contactActionsOf(branch(json), { tab, fromBooking: false, navigationApps: ['waze'] });
  await actions.find(action => action.title === title)?.run();
  // Either place may hold the outcome; when no link was opened, the first entry is undefined.
  expect([openOutside.mock.calls.flat()[0], messageStrip.state]).toContain(outcome);
});

test('a branch without a position has no directions, and a booking offers no booking', () => {
  const titles = (json: object, fromBooking: boolean) =>
    contactActionsOf(branch(json), { tab: 'service', fromBooking, navigationApps: [] }).map(({ title }) => title);
  // The order of the actions counts too, as toEqual compares lists entry by entry.
  expect(titles({ location }, false)).toEqual(['Book A Service', 'Call', 'Email', 'Website', 'Navigate']);
  expect(titles({}, true)).toEqual(['Call', 'Email', 'Website']);
});

test('a request form is offered the showrooms to which it can be sent', () => {
  const [one, unnamed, centre] = branchesFromJson([
    { id: 1, categories: ['showroom'], cxp_id: 'C1' },
    { id: 2, categories: ['showroom'], cxp_id: '' },
    { id: 3, categories: ['service'], cxp_id: 'C3' },
  ]);
  const all = [one, unnamed, centre].map(given => given ?? expect.fail());
  // An empty cxp_id passes here but not in the stricter filter below; the service centre has one
  // and still drops out of both by its category.
  expect(filterBranchesByKind(all, 'showroom')).toEqual([one, unnamed]);
  expect(filterBranchesByKind(all, 'showroom', 'filterWithCxpId')).toEqual([one]);
});

test('a branch is the same in another reply; stations are told apart by what they are', () => {
  // Equal ids are enough, though the names differ.
  expect(isSameBranch(branch({ id: 1, name: 'Deira' }), branch({ id: 1, name: 'ديرة' }))).toBe(true);
  expect(isSameBranch(branch({ name: 'Fuel', location }), branch({ name: 'Fuel', location }))).toBe(true);
  // Without ids the whole content is compared, so a location that just one of them has tells them
  // apart.
  expect(isSameBranch(branch({ name: 'Fuel', location }), branch({ name: 'Fuel' }))).toBe(false);
  expect(isSameBranch(null, branch({ name: 'Fuel' }))).toBe(false);
});
