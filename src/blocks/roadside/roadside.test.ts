/*
 * Runs roadside help from the tap to its visible end, with the real locator, navigation, bloc and
 * repository. Only the edges are replaced: links, connection, secure store and the transport under
 * ApiClient, which records each request in sent and answers with reply. A test picks the country's
 * setting with inCountry, may change reply, calls start, and then looks at the page, the toast,
 * the open dialogs and the requests. The services are shared by all tests, so beforeEach has to
 * bring them back to a known state.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import './register.ts';
import { countriesFromJson } from '#data/models/country.ts';
import { emptyUserProfile, userProfileFromJson } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { get, registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { ApiClient } from '#frame/network/ApiClient.ts';
import { SessionTokenStore } from '#frame/network/SessionTokenStore.ts';
import { registerServices } from '#frame/registerServices.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { currentTexts, setCurrentTexts } from '#l10n/texts.ts';
import type { HttpRequest } from '#platform/http.ts';
import { modals } from '#ui/dialogs/modals.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { startRoadsideAssistance } from './startRoadsideAssistance.ts';

/**
 * Calls of vi.mock are moved above the imports, and so the function that one of them refers to has
 * to be hoisted as well.
 */
const opened = vi.hoisted(() => vi.fn(async () => true));
vi.mock('#platform/links.ts', () => ({ openOutside: opened }));
vi.mock('#platform/connection.ts', () => ({ isOffline: async () => false }));
// The store does hold a session, which gives the check for a missing cookie header its meaning.
vi.mock('#platform/secureStore.ts', () => ({ secureStore: { read: async () => 'KVX_SESSION=mine' } }));
vi.stubGlobal('navigator', { userAgent: '' });
vi.stubGlobal('window', { location: { origin: 'http://app.example' } });
registerServices();

const sent: HttpRequest[] = [];
let reply: object;
registerSingle(ApiClient, () => {
  return new ApiClient(get(SessionTokenStore), async request => {
    sent.push(request);
    return { status: 200, body: reply };
  });
});

const caseUrl = '/api/pages/roadside/case/1';
/**
 * The two years differ on purpose: the request must carry 2026 from the model, not 2020 from the
 * vehicle.
 */
const vehicle = vehicleFromJson({ id: 5, vin: 'V1', plate: 'A 1', year: 2020, model: { id: 1, year: 2026 } });
const layla = { first_name: 'Layla', last_name: 'Haddad', phone_code: '+971', phone_number: '501234567' };
/**
 * A timer fires after all waiting promise steps, and every replaced edge answers at once, so one
 * turn is enough to reach the end.
 */
const settled = () => new Promise(resolve => setTimeout(resolve));
const shown = () => get(NavigationService).currentPage?.path;

beforeEach(() => {
  get(NavigationService).goToRoute('/home');
  get(UserDataCubit).setSignedInUser(7, userProfileFromJson({ ...emptyUserProfile, ...layla, id: 7, cars: [vehicle] }));
  setCurrentTexts({ ...currentTexts(), locale: 'en' });
  messageStrip.hide();
  opened.mockClear();
  sent.length = 0;
  reply = { data: { url: caseUrl }, isError: false, successMessage: 'Help is on its way' };
});

/**
 * Setting and code are given in mixed case although roadsideWayOf and roadsidePhoneOf compare with
 * lower case, so the reading of the JSON is tested along with them.
 */
async function inCountry(rsa: string, contact = [{ code: 'RSA', phones: ['+971 199'] }]): Promise<void> {
  const rest = { id: 1, code: 'AE', name: 'UAE', phone_codes: ['971'], buy_online: true };
  const [country] = countriesFromJson([{ ...rest, rsa, contact }]);
  if (country) await get(LocationDataCubit).setCurrentAppSelectedLocation(country);
}

async function start(): Promise<void> {
  // Not awaited, because the start may be held up by a question that the test still has to answer.
  void startRoadsideAssistance('homeRoadAssistMeClick');
  await settled();
}

test('a case tells the service who waits, and for which vehicle, but nothing of his session', async () => {
  await inCountry('Yes');
  await start();
  expect(sent).toMatchObject([{ method: 'POST', query: { locale: null } }]);
  expect(sent[0]?.url).toMatch(/^http:\/\/app\.example\/roadside\/api\//);
  expect(sent[0]?.headers).not.toHaveProperty('cookie');
  expect(sent[0]?.body).toEqual({
    FirstName: 'Layla',
    CallerPhone: '+971501234567',
    PhoneNumberWithoutCountryCode: '501234567',
    CountryCode: '+971',
    LastName: 'Haddad',
    Vin: 'V1',
    ModelYear: 2026,
    PlateNumber: 'A 1',
    Language: 'en',
  });
  expect(shown()).toBe('/appAssist');
});

test('a second tap opens no second case', async () => {
  await inCountry('yes');
  void startRoadsideAssistance('homeRoadAssistMeClick');
  await start();
  expect(sent).toHaveLength(1);
});

test('somebody who has gone elsewhere is told that his case is open', async () => {
  await inCountry('yes');
  const starting = startRoadsideAssistance('homeRoadAssistMeClick');
  await starting;
  // The moment matters: the event has been added and the place is being watched, but the answer
  // has not been dealt with yet. Leaving earlier would make the new page the watched one, leaving
  // later would find the case page already open.
  await Promise.resolve();
  get(NavigationService).selectTab('more');
  await settled();
  expect([shown(), messageStrip.state]).toEqual(['/settings', 'Help is on its way']);
});

// The first refusal brings an address along, which must not open the page.
test.each([
  ['refused', { isError: true, description: 'No team nearby', data: { url: caseUrl } }, 'No team nearby'],
  ['refused without a reason', { isError: true }, 'Something went wrong'],
  ['accepted without an address', { isError: false }, 'Something went wrong'],
])('a case that is %s says so', async (_, answer, message) => {
  await inCountry('yes');
  reply = answer;
  await start();
  expect(shown()).toBe('/home');
  expect(messageStrip.state).toContain(message);
});

test('a case may be open although its answer is useless, and says so', async () => {
  await inCountry('yes');
  // The data cannot be read as a case, so the result is a failure and ends in tellSendFailure,
  // which shows as one open dialog instead of a toast.
  reply = { data: 7 };
  await start();
  expect([shown(), modals.state.length]).toEqual(['/home', 1]);
});

// An undefined contact takes the default of inCountry, and +971 199 is dialled as +971199. The
// second country has no rsa contact, so an empty number is passed on and the user gets a message.
// The disabled one does neither. No row sends a case.
test.each([
  ['no', undefined, ['tel:+971199'], null],
  ['no', [{ code: 'care', phones: ['+9711'] }], [], expect.stringContaining('not available')],
  ['DISABLE', undefined, [], null],
])('a country with "%s" and the contacts %j leads to %j', async (rsa, contact, calls, message) => {
  await inCountry(rsa, contact);
  await start();
  expect([opened.mock.calls.flat(), messageStrip.state, sent]).toEqual([calls, message, []]);
});

test('whoever speaks neither English nor Arabic is asked first', async () => {
  await inCountry('yes');
  setCurrentTexts({ ...currentTexts(), locale: 'ru' });
  await start();
  expect(sent).toHaveLength(0);
  // The newest dialog is answered, as beforeEach does not close those of earlier tests.
  modals.answer(modals.state.at(-1)?.id ?? 0, true);
  await settled();
  expect(sent).toHaveLength(1);
});
