/*
 * Checks where the links of a content page lead, who is offered a longer warranty, and how a page
 * without an id ends its loading. Links and vehicles go through the same JSON readers as the app's
 * models, so the cases are written as the backend would send them. A real NavigationService with a
 * replaced pushRoute is shared by all tests: pushes are only recorded, while goToRoute really
 * changes the current page.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import '#blocks/vehicles/register.ts';
import { contentPageFromJson } from '#data/models/contentPage.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import type { CustomerServicesRepository } from '#features/services/CustomerServicesRepository.ts';
import { registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { ExtendedWarrantyCubit } from './ExtendedWarrantyCubit.ts';
import { openContentLink } from './openContentLink.ts';
import { isExtendedWarrantyEligible, offeredLinks } from './warrantyLinks.ts';

const navigation = new NavigationService();
/**
 * Resolves without navigating, so a recorded push leaves the page stack as it was.
 */
const pushRoute = vi.spyOn(navigation, 'pushRoute').mockResolvedValue(undefined);
registerSingle(NavigationService, () => navigation);

// Clears the recorded calls but keeps the replaced pushRoute. The message strip is hidden so that
// the text of one test can't satisfy the next. The page stack is not reset, so tests that depend
// on it first go to a page themselves.
beforeEach(() => {
  pushRoute.mockClear();
  messageStrip.hide();
});

/**
 * The title comes first in the spread, so a link may bring its own.
 */
const pageWith = (...links: object[]) =>
  contentPageFromJson({ footers: links.map(link => ({ title: 'Go on', ...link })) });
const items = [{ id: 1 }];
/**
 * The id 5 is the key under which the eligibility cases below look the vehicle up.
 */
const vehicle = (extendable: boolean, offers: object[] | null = items) =>
  vehicleFromJson({
    id: 5,
    warranty_extendable: extendable,
    warranty_details: { extended_warranty_data: { items: offers } },
  });

// Arguments are matched in part, so { id: 5 } stands for the whole vehicle. Where none are listed,
// the call must consist of the path alone, as the lengths of the arrays have to agree.
test.each([
  [{ screen_path: '/extended_warranty_form', content_id: 5 }, '/extended_warranty_form', { id: 5 }],
  [{ screen_path: '/home/faqPage' }, '/home/faqPage', undefined],
  [{ screen_path: 'orderHistory' }, '/home/orderHistory', undefined],
  [{ screen_path: '/location_home' }, '/location_home', undefined],
  [{ screen_path: '/home/guides' }, '/home/guides', { id: 5 }],
  [{ screen_path: '/vehicleGalleryHome' }, '/vehicleGalleryHome', { id: 5 }],
  [{ screen_path: '', content_id: 502 }, '/home/web_content_page', { contentId: 502, vehicle: { id: 5 } }],
  [{ content: { title: 'Inside' } }, '/home/web_content_page', { contentId: null, content: { title: 'Inside' } }],
])('the link %j opens %s', (link, path, args) => {
  for (const read of pageWith(link).footers ?? []) openContentLink(read, vehicle(true));
  expect(pushRoute.mock.calls).toMatchObject([args ? [path, args] : [path]]);
});

// One link names a page that is not on the list, and its content id doesn't help because a path
// goes first. The other has no target at all.
test.each([{ screen_path: '/legalContent', content_id: 5 }, {}])('the link %j leads nowhere, and says so', link => {
  for (const read of pageWith(link).footers ?? []) openContentLink(read, null);
  expect(pushRoute).not.toHaveBeenCalled();
  expect(messageStrip.state).toContain('unavailable');
});

// The entry by id beats the vehicle's own flag: { 5: false } turns an extendable vehicle down. It
// can't replace missing offers, so { 5: true } with an empty list is still false.
test.each([
  ['with offers', vehicle(true), {}, true],
  ['that has just been asked for', vehicle(true), { 5: false }, false],
  ['that may not', vehicle(false), {}, false],
  ['without offers', vehicle(true, []), { 5: true }, false],
  ['that nobody has', null, {}, false],
])('a longer warranty for a vehicle %s', (_, car, extendable, isEligible) => {
  expect(isExtendedWarrantyEligible(car, extendable)).toBe(isEligible);
  // One link to the form and one to content: both are offered to an eligible vehicle, and only the
  // second otherwise.
  const { footers } = pageWith({ screen_path: '/extended_warranty_form' }, { content_id: 503 });
  expect(offeredLinks(footers, isEligible)).toHaveLength(isEligible ? 2 : 1);
});

test.each([
  ['neither an id nor content', {}, 'completedWithFailure'],
  ['the content itself', { content: pageWith() }, 'completedWithSuccess'],
])('a page that is opened with %s comes to an end', async (_, args, status) => {
  // The repository can be an empty object because a null contentId never reaches it.
  const page = new ExtendedWarrantyCubit({} as CustomerServicesRepository, {
    title: '',
    contentId: null,
    vehicle: null,
    ...args,
  });
  await page.load();
  expect(page.state.status).toBe(status);
});

test('a link to help leaves the form below alone, and shows the tab where there are tabs', async () => {
  const followHelp = () => {
    for (const link of pageWith({ screen_path: '/help' }).footers ?? []) openContentLink(link, null);
  };
  navigation.goToRoute('/extended_warranty_form', vehicle(true));
  // The push happens before openTab first waits, so it can be checked right away. The second call
  // has to wait for mayLeaveFor, hence the waitFor at the end.
  followHelp();
  expect(pushRoute.mock.calls).toEqual([['/help_registration']]);
  navigation.goToRoute('/home/faqPage');
  followHelp();
  await vi.waitFor(() => expect(navigation.currentPage?.path).toBe('/help'));
});

test('who reads on from the form goes back to what he has filled in', () => {
  navigation.goToRoute('/extended_warranty_form', vehicle(true));
  const form = navigation.currentPage;
  for (const link of pageWith({ screen_path: '/extended_warranty_form' }).footers ?? []) openContentLink(link, null);
  // The form must still be the current page and nothing may have been pushed; a second form would
  // start out empty.
  expect([navigation.currentPage, pushRoute.mock.calls]).toEqual([form, []]);
});
