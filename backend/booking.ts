import type { FastifyInstance, FastifyRequest } from 'fastify';
import { ownAttachment } from './attachments.ts';
import { type Appointment, dayFromNow } from './data/appointments.ts';
import { restDayOf, retailerNumberOf, siteById } from './data/branches.ts';
import type { BranchSite } from './data/branchSites.ts';
import { advisors, isService, mobilityOptions, mobilityOptionsIn, serviceTypesIn } from './data/services.ts';
import { bookingRefusals } from './data/texts/services.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, required, textOf, type Values } from './values.ts';
import { ownVehicle } from './vehicles.ts';

type AppointmentRequest = FastifyRequest<{ Params: { id: string } }>;

export function bookingRoutes(app: FastifyInstance, store: Store): void {
  app.get('/services/recommended', request => serviceTypesIn(localeOf(request), store.brand));

  app.get('/mobility_services', request => {
    serviceCentreIn(queryOf(request));
    return mobilityOptionsIn(localeOf(request));
  });

  app.get('/services/advisors', request => {
    const retailer = numberOf(required(queryOf(request), 'dealership_location_id'));
    return retailer ? advisors : [];
  });

  app.get('/services/appointment_dates', request => {
    const place = placeIn(queryOf(request));
    return daysAhead.map(dayFromNow).filter(day => freeSlots(store, place, day).length > 0);
  });

  app.get('/services/appointment_times', request => {
    const query = queryOf(request);
    return freeSlots(store, placeIn(query), required(query, 'appointment_date').slice(0, 10));
  });

  app.post('/services', request => {
    const query = queryOf(request);
    const vehicle = ownVehicle(store, request, query.car_id);
    const place = placeIn(query);
    refuseIncomplete(query);
    for (const id of listIn(query, 'attachment_ids')) ownAttachment(store, request, numberOf(id));
    const slot = takenSlot(store, place, query);
    const id = store.data.nextAppointmentId++;
    const appointment: Appointment = {
      id,
      reference: `SR-${260_000 + id}`,
      countryId: place.countryId,
      branchId: place.centre.id,
      ...slot,
      services: listIn(query, 'service_product_ids').filter(isService),
      comment: null,
      eventIds: null,
    };
    vehicle.appointments.push(appointment);
    vehicle.plate = required(query, 'plate');
    return confirmationOf(appointment);
  });

  app.put('/services/:id', (request: AppointmentRequest) => {
    const { appointment } = ownAppointment(store, request);
    const centre = siteById(appointment.countryId, appointment.branchId);
    if (!centre || centre.isOffline) throw new Refusal(422, 'fixed_appointment', bookingRefusals.fixed);
    const query = queryOf(request);
    const place = {
      centre,
      countryId: appointment.countryId,
      advisorId: textOf(query.advisor_id),
      changedId: appointment.id,
    };
    Object.assign(appointment, takenSlot(store, place, query));
    appointment.comment = textOf(query.comment) || appointment.comment;
    return confirmationOf(appointment);
  });

  app.delete('/services/:id', (request: AppointmentRequest) => {
    const { vehicle, appointment } = ownAppointment(store, request);
    vehicle.appointments = vehicle.appointments.filter(other => other !== appointment);
    return {};
  });

  app.put('/services/:id/event', (request: AppointmentRequest) => {
    ownAppointment(store, request).appointment.eventIds = textOf(queryOf(request).event_id) || null;
    return {};
  });

  app.post('/services/:id/feedbacks', (request: AppointmentRequest) => {
    const { appointment } = ownAppointment(store, request);
    const query = queryOf(request);
    const rating = numberOf(query.rating);
    if (rating < 1 || rating > 5) throw new Refusal(422, 'invalid_rating', 'A rating has one to five stars.');
    return {
      id: appointment.id,
      rating,
      comment: textOf(query.comment),
      user_id: signedInAccount(store, request).id,
      service_id: appointment.id,
      created_at: new Date().toISOString(),
    };
  });
}

/** Where, with whom, and instead of which appointment somebody would like to come. */
interface Place {
  countryId: number;
  centre: BranchSite;
  advisorId: string;
  changedId: number;
}

const daysAhead = Array.from({ length: 45 }, (_, index) => index + 2);

function placeIn(query: Values): Place {
  const centre = serviceCentreIn(query);
  // Only a centre with a system of its own takes bookings online: then the app says which one.
  if (numberOf(query.dealership_location_id) !== (retailerNumberOf(centre) ?? 0)) {
    throw new Refusal(422, 'wrong_retailer', '"dealership_location_id" is not the one of this branch.');
  }
  return {
    centre,
    countryId: numberOf(query.country_id),
    advisorId: textOf(query.advisor_id),
    changedId: numberOf(query.id),
  };
}

function serviceCentreIn(query: Values): BranchSite {
  const centre = siteById(numberOf(query.country_id), numberOf(query.branch_id));
  if (centre && (centre.departments ?? ['service']).includes('service')) return centre;
  throw new Refusal(422, 'unknown_centre', 'There is no such service centre in this country.');
}

/** Every half hour from eight to five, while one of the advisors has time. */
function freeSlots(store: Store, place: Place, day: string) {
  if (!isOpen(place, day)) return [];
  return Array.from({ length: 19 }, (_, half) => 8 * 60 + half * 30).flatMap(minutes => {
    const free = advisorsOf(place).filter(
      advisorId =>
        !isBusy(advisorId, day, minutes) && !isBooked(store, place, { advisorId, day, time: timeOf(minutes) }),
    );
    const timeSlot = `${clock(minutes)} - ${clock(minutes + 30)}`;
    return free.length ? [{ timeSlot, advisorId: free[0], count: free.length }] : [];
  });
}

const isOpen = ({ countryId }: Place, day: string): boolean =>
  day > dayFromNow(0) && new Date(`${day}T00:00:00Z`).getUTCDay() !== restDayOf(countryId);

/** A centre that calls back names nobody. */
const advisorsOf = ({ centre, advisorId }: Place): (string | null)[] =>
  centre.isOffline ? [null] : advisors.map(advisor => advisor.advisorId).filter(id => !advisorId || id === advisorId);

/** Everybody has other customers too, at hours that differ from day to day. */
const isBusy = (advisorId: string | null, day: string, minutes: number): boolean =>
  (Number(day.slice(8)) * 7 + Number(advisorId) * 3 + minutes / 30) % 4 === 0;

type Slot = Pick<Appointment, 'advisorId' | 'day' | 'time'>;

const isBooked = (store: Store, { centre, changedId }: Place, { advisorId, day, time }: Slot): boolean =>
  store.data.accounts
    .flatMap(account => account.vehicles.flatMap(vehicle => vehicle.appointments))
    .some(
      other =>
        other.id !== changedId &&
        other.branchId === centre.id &&
        other.advisorId === advisorId &&
        other.day === day &&
        other.time === time,
    );

function takenSlot(store: Store, place: Place, query: Values): Slot {
  const day = required(query, 'appointment_date');
  if (!/^\d{4}-\d\d-\d\d$/.test(day)) throw new Refusal(422, 'invalid_date', `"${day}" is no day.`);
  const start = required(query, 'appointment_time').split('-')[0]?.trim();
  const slot = freeSlots(store, place, day).find(({ timeSlot }) => timeSlot.startsWith(`${start} `));
  if (!slot) throw new Refusal(422, 'slot_taken', bookingRefusals.slotTaken);
  return { day, time: String(start).replace(/^0/, ''), advisorId: slot.advisorId ?? null };
}

function refuseIncomplete(query: Values): void {
  for (const name of ['mileage', 'plate', 'phone_code', 'phone_number', 'email']) required(query, name);
  for (const name of ['preferred_contact_types', 'service_product_ids']) {
    if (!listIn(query, name).length) throw new Refusal(422, 'missing_value', `The list "${name}" is empty.`);
  }
  const mobility = mobilityOptions.find(({ id }) => id === numberOf(query.mobility_service_id));
  if (!mobility) throw new Refusal(422, 'missing_value', 'The value "mobility_service_id" is missing.');
  if (mobility.needsAddress) for (const name of ['street', 'house_number', 'city']) required(query, name);
}

/** Lists come as text, such as [12, 15] or ["brakes", "oil"]. */
const listIn = (query: Values, name: string): string[] =>
  required(query, name)
    .replace(/^\[|\]$/g, '')
    .split(',')
    .map(item => item.trim().replace(/^"|"$/g, ''))
    .filter(item => item !== '');

const confirmationOf = ({ id, reference, advisorId }: Appointment) => ({
  reference_number: reference,
  id,
  mode: advisorId ? 'online' : 'offline',
});

function ownAppointment(store: Store, request: AppointmentRequest) {
  for (const vehicle of signedInAccount(store, request).vehicles) {
    const appointment = vehicle.appointments.find(({ id }) => id === numberOf(request.params.id));
    if (appointment) return { vehicle, appointment };
  }
  throw new Refusal(404, 'unknown_appointment', 'This appointment does not exist.');
}

const clock = (minutes: number): string =>
  `${String(Math.floor(minutes / 60)).padStart(2, '0')}:${minutes % 60 ? '30' : '00'}`;
const timeOf = (minutes: number): string => clock(minutes).replace(/^0/, '');
