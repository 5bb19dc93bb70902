/*
 * Drives the booking bloc through its steps against a backend of plain functions, and checks what
 * is sent, what survives a refusal and what late answers do. The variables atBackend, answer and
 * centres decide what that backend says next, and sent collects the booking requests. The user,
 * the navigation and the message strip are shared by all tests, so beforeEach sets them back;
 * centres is set by the tests that load centres. Most tests start from filledBooking, which leaves
 * a booking on its summary.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { BookedServices } from '#blocks/appointments/BookedServices.ts';
import { failure, success } from '#core/Result.ts';
import { attachmentFromJson } from '#data/models/attachment.ts';
import { mobilityOptionsFromJson, serviceTypesFromJson } from '#data/models/booking.ts';
import { branchesFromJson } from '#data/models/branch.ts';
import { emptyUserProfile, type UserProfile } from '#data/models/user.ts';
import { vehicleFromJson } from '#data/models/vehicle.ts';
import { AppointmentCubit } from '#features/booking/appointment/AppointmentCubit.ts';
import { LocationDataCubit } from '#frame/location/LocationDataCubit.ts';
import { registerSingle } from '#frame/locator.ts';
import { NavigationService } from '#frame/navigation/NavigationService.ts';
import { UserDataCubit } from '#frame/user/UserDataCubit.ts';
import { messageStrip } from '#ui/dialogs/toast.ts';
import { BookAServiceBloc } from './BookAServiceBloc.ts';
import { entryOf, type ServiceTypeEntry, serviceSelectionFault } from './serviceEntries.ts';

/**
 * One type goes by mileage, the other has an item that requires additional information, so both
 * wordings and the check for notes can be reached. The cast to never lets the two fit wherever a
 * model is expected.
 */
const [periodic, repair] = serviceTypesFromJson([
  {
    ...{ key: 'periodic', sub_list_type: 'mileage', order: 1, name: 'Periodic Service' },
    recommended_services: [{ id: 1, name: 'oil', product_id: 'P1' }],
  },
  {
    ...{ key: 'repair', sub_list_type: 'list', order: 2, name: 'Repair' },
    recommended_services: [{ id: 2, name: 'noise', product_id: 'P2', require_additional_info: true }],
  },
]) as [never, never];
const photo = attachmentFromJson({ id: 12 });
/**
 * Selects all items in a copy; the entry passed in stays as it was.
 */
const chosen = (entry: ServiceTypeEntry): ServiceTypeEntry => ({
  ...entry,
  items: entry.items.map(item => ({ ...item, isSelected: true })),
});

// The third value is a part of the expected message, or null if nothing is missing. In the fourth
// case the periodic entry passes, then the repair entry has a chosen noise, no photo and empty
// notes, so more information is asked for. A photo in the next case stands in for the words.
test.each<[string, ServiceTypeEntry[], string | null]>([
  ['nothing', [entryOf(periodic), entryOf(repair)], 'Kindly complete'],
  ['photos alone', [{ ...entryOf(repair), attachments: [photo] }], 'at least one repair option'],
  ['photos of a periodic service', [{ ...entryOf(periodic), attachments: [photo] }], 'the periodic service option'],
  ['a noise without a word', [chosen(entryOf(periodic)), chosen(entryOf(repair))], 'add more information'],
  ['a noise with a photo', [{ ...chosen(entryOf(repair)), attachments: [photo] }], null],
  ['a periodic service', [chosen(entryOf(periodic)), entryOf(repair)], null],
])('who chooses %s is told so, if anything is missing', (_, entries, fault) => {
  const message = serviceSelectionFault(entries);
  if (fault) expect(message).toContain(fault);
  else expect(message).toBeNull();
});

/**
 * Only the first centre has a retailer number. It is text here and arrives in the request as the
 * number 70105.
 */
const [mussafah, deira] = branchesFromJson([
  { id: 105, retailer_id: '70105', working_hours: { service: { mon: '08:00 to 17:00' } } },
  { id: 102 },
]) as [never, never];
/**
 * The slot names another advisor than the one chosen below, so that the request shows which of the
 * two wins.
 */
const slot = { timeSlot: '09:00 - 09:30', advisorId: '41' };
const advisor = { advisorId: '42', firstName: 'Tariq', lastName: 'Suleiman', email: null, profileImage: null };
const profile = (...services: object[]): UserProfile => ({
  ...emptyUserProfile,
  id: 7,
  cars: [vehicleFromJson({ id: 5001, plate: 'D48213', services })],
});
let atBackend: UserProfile;
/**
 * Reads atBackend at the moment of the call, so a test can change the profile between two fetches.
 * As a mock it can also be made to fail once.
 */
const fetchUserRequest = vi.fn(async (): Promise<unknown> => success(atBackend));
const user = new UserDataCubit({ fetchUserRequest } as never, () => null);
const navigation = new NavigationService();
const sent: Record<string, unknown>[] = [];
let answer: () => unknown;
let centres: unknown[];

/**
 * The bloc and its AppointmentCubit get this same object, so a spy put on one of its methods
 * reaches both.
 */
const services = {
  fetchRecommendedServices: async () => success([periodic, repair]),
  fetchMobilityServices: async () =>
    success(mobilityOptionsFromJson([{ id: 51, address_required: false, default: true }, { id: 52 }])),
  fetchServiceAdvisors: async () => success([advisor]),
  fetchAppointmentDates: async () => success(['2027-01-11']),
  fetchAppointmentTimes: async () => success([slot]),
  bookService: async (request: Record<string, unknown>) => {
    // Recorded before the answer is made, so refused requests count too.
    sent.push(request);
    return answer();
  },
};
const backend = {
  services,
  locator: { branchClosureMessage: async () => success(''), serviceCentresNear: async () => success(centres) },
  addresses: { getAddresses: async () => success([]) },
  booked: new BookedServices({} as never, user),
  analytics: { executeEvent: () => undefined },
};

registerSingle(UserDataCubit, () => user);
registerSingle(NavigationService, () => navigation);
/**
 * Kept as a plain object, so that a test can change the country under a running booking.
 */
const location = { effectiveAppCountryId: 1, state: {} };
registerSingle(LocationDataCubit, () => location as never);
beforeEach(() => {
  location.effectiveAppCountryId = 1;
  // Emptied in place, because bookService keeps pushing into this same array.
  sent.length = 0;
  atBackend = profile();
  user.setSignedInUser(7, atBackend);
  navigation.goToRoute('/home/bookService');
  messageStrip.hide();
  answer = () => success({ reference_number: 'SR-1', id: 1, mode: null });
});

/** A booking on its summary, with all that it needs. */
async function filledBooking() {
  const vehicle = vehicleFromJson({ id: 5001, plate: '12345-A 6' });
  const booking = new BookAServiceBloc(backend as never, new AppointmentCubit(services as never), vehicle);
  const { appointment } = booking;
  // Waits for the step and for the end of its requests. Without that the next event could come
  // before the data it needs is there.
  const goOn = async (stepIndex: number) => {
    booking.add({ type: 'BookingStepSubmitted' });
    await expect.poll(() => booking.state).toMatchObject({ stepIndex, runningRequests: 0 });
  };
  booking.add({ type: 'SelectServiceCentre', centre: mussafah });
  await goOn(1);
  booking.add({ type: 'ChangeMileage', mileage: '12500' });
  // The entries are loaded when the centre step is submitted, so there is no item to toggle before
  // step 1.
  booking.add({ type: 'ToggleServiceItem', key: 'periodic', item: booking.state.serviceEntries[0]?.items[0] as never });
  await goOn(2);
  await appointment.chooseAdvisor(advisor);
  await appointment.pickDay('2027-01-11');
  appointment.pickSlot(slot);
  // Comes after the day and the slot, since the request takes both from what was confirmed.
  appointment.confirm();
  booking.add({ type: 'SelectContactPreferences', contactPreferences: ['phone', 'sms'] });
  await goOn(3);
  return booking;
}

test('two quick taps make one booking; a refused one keeps everything and can be sent again', async () => {
  const booking = await filledBooking();
  // The whole state is compared after the refusal, so choices, step and count of running requests
  // must all be back to this.
  const kept = booking.state;
  answer = () => failure({ kind: 'server', message: 'Taken', code: null });
  booking.add({ type: 'BookingStepSubmitted' });
  booking.add({ type: 'BookingStepSubmitted' });
  await expect.poll(() => [messageStrip.state, booking.state]).toEqual(['Taken', kept]);

  // Meanwhile he corrects his profile.
  user.setSignedInUser(7, { ...atBackend, phone_number: '501230002' });
  answer = () => success({ reference_number: 'SR-1', id: 1, mode: null });
  booking.add({ type: 'BookingStepSubmitted' });
  await expect.poll(openedConfirmation).toMatchObject({ reference: 'SR-1', isOnline: true, time: '09:00' });
  booking.add({ type: 'BookingStepSubmitted' });
  await Promise.resolve();
  // Four submits make two requests, the refused one and the accepted one. The second quick tap and
  // the tap after the success send nothing.
  expect(sent).toHaveLength(2);
  // The phone number is the corrected one, so the contact is read when sending. The plate equals
  // the stored one and keeps its dash and space. Advisor 42, whom the user chose, goes before the
  // slot's 41. Product ids are quoted, contact types are not.
  expect(sent[1]).toMatchObject({
    phone_number: '501230002',
    appointment_date: '2027-01-11',
    service_product_ids: '["P1"]',
    preferred_contact_types: '[phone, sms]',
    attachment_ids: '[]',
    dealership_location_id: 70105,
    plate: '12345-A 6',
    advisor_id: '42',
  });
});

/**
 * Gives false until the confirmation is the current page and its arguments from then on, so it can
 * be polled.
 */
const openedConfirmation = () => {
  const { currentPage } = navigation;
  return currentPage?.path === '/OfflineBookingServiceSuccess' && navigation.argsOf(currentPage);
};
const lost = failure({ kind: 'unexpected', message: 'No answer', serverLikelyDown: false } as const);
/**
 * The booking as the profile lists it. Its time is written 9:00 while the slot begins with 09:00,
 * so the two can't be matched as plain text.
 */
const made = {
  ...{ id: 8, reference_number: 'SR-8', modifiable: true },
  ...{ appointment_date: '2027-01-11T00:00:00.000Z', appointment_time: '9:00' },
};

test('a booking whose answer is lost is confirmed all the same, at the latest by the next try', async () => {
  const booking = await filledBooking();
  // The backend makes the booking, but the caller only sees a failure.
  answer = () => {
    atBackend = profile(made);
    return lost;
  };
  // The next fetch of the profile fails as well, so the booking can't be found there yet and the
  // user is told of the failure.
  fetchUserRequest.mockResolvedValueOnce(lost);
  booking.add({ type: 'BookingStepSubmitted' });
  await expect.poll(() => messageStrip.state).toBe('No answer');
  // The second try is refused, as the slot is now taken by the user's own booking. The profile can
  // be fetched again and holds SR-8, which is confirmed instead of showing the refusal.
  answer = () => failure({ kind: 'server', message: 'Taken', code: null });
  booking.add({ type: 'BookingStepSubmitted' });
  await expect.poll(openedConfirmation).toMatchObject({ reference: 'SR-8', isOnline: true });
});

test('who has left before his booking is answered hears of it, and finds it in his garage', async () => {
  const booking = await filledBooking();
  // Leaving happens inside the call, so the bloc is already closed when the answer reaches it.
  answer = () => {
    navigation.goToRoute('/home');
    booking.close();
    atBackend = profile(made);
    return success({ reference_number: 'SR-8', id: 8, mode: null });
  };
  booking.add({ type: 'BookingStepSubmitted' });
  // A no-break space stands before AM, hence the escape in the pattern.
  await expect.poll(() => messageStrip.state).toMatch(/confirmed for: Monday, Jan 11, 2027, 09:00\u00A0AM/);
  // The news comes as a message only; no confirmation is pushed over the page he went to.
  expect(navigation.currentPage?.path).toBe('/home');
  await expect.poll(() => user.state.user.cars[0]?.services).toMatchObject([{ id: 8 }]);
});

test('where no service is offered, the user hears so at once', async () => {
  const booking = new BookAServiceBloc(backend as never, new AppointmentCubit(services as never), null);
  const told: unknown[] = [];
  // A message is in the state for one emission only, so it is collected as it passes. Polling the
  // state could miss it.
  booking.subscribe(({ message }) => message && told.push(message));
  booking.add({ type: 'SelectServiceCentre', centre: mussafah });
  // The type exists but has no services in it, which must count as nothing on offer.
  const none = serviceTypesFromJson([{ key: 'repair', recommended_services: [] }]);
  vi.spyOn(services, 'fetchRecommendedServices').mockResolvedValueOnce(success(none as never));
  booking.add({ type: 'BookingStepSubmitted' });
  await expect.poll(() => told).toEqual([expect.stringContaining('unavailable')]);
  expect(booking.state.stepIndex).toBe(0);
});

test('a vehicle is not picked up from nowhere', async () => {
  const booking = await filledBooking();
  const told: unknown[] = [];
  booking.subscribe(({ message }) => message && told.push(message));
  booking.add({ type: 'ChangeBookingStep', stepIndex: 2 });
  // The second option comes without address_required. The expected message shows that it is taken
  // to need an address, and none has been chosen.
  booking.add({ type: 'SelectMobilityOption', option: booking.state.mobilityOptions[1] as never });
  booking.add({ type: 'BookingStepSubmitted' });
  await expect.poll(() => told).toEqual(['Select one address to proceed']);
  expect(booking.state.stepIndex).toBe(2);
});

test('a centre of the former country is not booked in the next one', async () => {
  const booking = await filledBooking();
  booking.add({ type: 'ChangeBookingStep', stepIndex: 0 });
  centres = [mussafah];
  booking.add({ type: 'LoadServiceCentres', position: null });
  // The chosen centre is in the new list, so it stays chosen.
  await expect.poll(() => booking.state).toMatchObject({ centres, selectedCentre: mussafah });
  centres = [deira];
  booking.add({ type: 'LoadServiceCentres', position: null });
  // Now it is missing from the list, and the services loaded for it go with it.
  await expect.poll(() => booking.state).toMatchObject({ centres, selectedCentre: null, serviceEntries: [] });
});

// Each case names the step to submit, the request that is held back, and whether its answer comes
// before or after the new centres.
test.each([
  [0, 'fetchRecommendedServices', 'before'],
  [0, 'fetchRecommendedServices', 'after'],
  [1, 'fetchMobilityServices', 'before'],
  [1, 'fetchMobilityServices', 'after'],
  [1, 'fetchServiceAdvisors', 'after'],
] as const)(
  'whose centre is in the former country comes back to choose: step %i, %s answered %s the new centres',
  async (stepIndex, request, order) => {
    const booking = await filledBooking();
    booking.add({ type: 'ChangeBookingStep', stepIndex });
    location.effectiveAppCountryId = 2;
    let answerNext = () => {};
    // Called before the spy takes the method's place, so this is the usual answer, kept to be
    // released later. It hides the outer variable of the same name.
    const answer = services[request]();
    vi.spyOn(services, request).mockReturnValueOnce(
      new Promise<never>(resolve => {
        answerNext = () => resolve(answer as never);
      }),
    );
    booking.add({ type: 'BookingStepSubmitted' });
    // The held request is then the only one still running.
    await expect.poll(() => booking.state.runningRequests).toBe(1);
    centres = [deira];
    const load = () => booking.add({ type: 'LoadServiceCentres', position: null });
    for (const happen of order === 'before' ? [answerNext, load] : [load, answerNext]) {
      happen();
      // A timer turn lets all pending promises settle, so the first happening has had its full
      // effect before the second starts.
      await new Promise(resolve => setTimeout(resolve));
    }
    // Whatever the order, the end is the same: back at the first step, with nothing left of the
    // former centre, its options or its advisors.
    expect(booking.state).toMatchObject({ stepIndex: 0, runningRequests: 0, selectedCentre: null, centres });
    expect(booking.state).toMatchObject({ serviceEntries: [], mobilityOptions: [], mobilityOption: null });
    expect(booking.appointment.state).toMatchObject({ days: [], advisors: [] });
  },
);

test('the nearest centre is proposed once it is known where the user is, unless he has chosen one', async () => {
  const booking = await filledBooking();
  const position = { latitude: 25.2, longitude: 55.3 };
  centres = [deira];
  // The former choice is not in this list, and without a position no other centre is proposed.
  booking.add({ type: 'LoadServiceCentres', position: null });
  await expect.poll(() => booking.state).toMatchObject({ selectedCentre: null, centreViewMode: 'list' });
  // The near one lies 0.1 degrees off in both directions, the far one 0.8. It comes second, so
  // taking the first of the list would not pass.
  const [far, near] = branchesFromJson([
    { id: 103, location: { latitude: 24.4, longitude: 54.5 } },
    { id: 104, location: { latitude: 25.1, longitude: 55.2 } },
  ]);
  centres = [far, near];
  booking.add({ type: 'LoadServiceCentres', position });
  await expect.poll(() => booking.state.selectedCentre).toBe(near);
  booking.add({ type: 'SelectServiceCentre', centre: mussafah });
  // The nearest centre is on offer again, but the user's own choice stands.
  centres = [near, mussafah];
  booking.add({ type: 'LoadServiceCentres', position });
  await expect.poll(() => booking.state).toMatchObject({ centres, selectedCentre: mussafah });
});

test('another centre has its own people and choices; another vehicle keeps the services to choose from', async () => {
  const booking = await filledBooking();
  booking.add({ type: 'SelectServiceCentre', centre: deira });
  booking.add({ type: 'ApplyVehicleChange', vehicle: vehicleFromJson({ id: 5002 }) });
  await Promise.resolve();
  expect(booking.appointment.state).toMatchObject({ advisor: null, advisors: [], confirmed: { day: null } });
  expect(booking.state).toMatchObject({ mobilityOption: null, mileage: '' });
  // The service types stay, while the oil item chosen in filledBooking is no longer selected.
  expect(booking.state.serviceEntries[0]?.items).toMatchObject([{ name: 'oil', isSelected: false }]);
});
