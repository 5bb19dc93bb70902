/*
 * Registers the routes with which signed-in users change, illustrate and remove their vehicles.
 * Each route first calls ownVehicle, which looks only through the user's own account and otherwise
 * ends the request with a Refusal. The vehicle it returns is changed in place, so no step for
 * saving follows. Details pass through changedDetails, which checks them before the vehicle is
 * touched.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { galleryOf } from './data/gallery.ts';
import { type Vehicle, vehicleIn } from './data/vehicles.ts';
import { photoIn } from './forms.ts';
import { replacePhoto } from './pictures.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, localeOf, numberOf, queryOf, textOf, type Values } from './values.ts';

type VehicleRequest = FastifyRequest<{ Params: { id: string } }>;

export function vehicleRoutes(app: FastifyInstance, store: Store): void {
  // The same call changes the details, sent in the address, or the photo, sent as a form.
  app.patch('/cars/:id', (request: VehicleRequest) => {
    const vehicle = ownVehicle(store, request, request.params.id);
    if (request.isMultipart()) {
      vehicle.photo = replacePhoto(store, vehicle.photo, photoIn(bodyOf(request), 'tablet_image'));
      // Needed because deleting the image only clears this flag and leaves vehicle.photo as it
      // was. Without this line, a photo uploaded after a deletion would stay marked as missing.
      vehicle.hasPhoto = true;
    } else {
      // changedDetails throws before Object.assign runs, so one bad value leaves the whole vehicle
      // as it was: name=A&insurance_expire_at=soon doesn't change the name either.
      Object.assign(vehicle, changedDetails(queryOf(request)));
    }
    return vehicleIn(localeOf(request), vehicle);
  });

  app.delete('/cars/:id', (request: VehicleRequest) => {
    const vehicle = ownVehicle(store, request, request.params.id);
    const account = signedInAccount(store, request);
    // Compares the objects themselves, which works because ownVehicle has taken this one from the
    // same account's list.
    account.vehicles = account.vehicles.filter(other => other !== vehicle);
    return {};
  });

  app.delete('/cars/:id/image', (request: VehicleRequest) => {
    ownVehicle(store, request, request.params.id).hasPhoto = false;
    return {};
  });

  app.get('/cars/:id/galleries', (request: VehicleRequest) => galleryOf(ownVehicle(store, request, request.params.id)));

  app.patch('/cars/:id/update_image', (request: VehicleRequest) => {
    const vehicle = ownVehicle(store, request, request.params.id);
    const pictures = galleryOf(vehicle).flatMap(({ items }) => items);
    // Searches only the galleries of this vehicle, so the id of a picture that belongs to none of
    // them is refused.
    const picture = pictures.find(({ id }) => id === numberOf(queryOf(request).image_id));
    if (!picture) throw new Refusal(422, 'unknown_image', 'This picture is not in the gallery of the vehicle.');
    vehicle.galleryPicture = picture.url;
    return vehicleIn(localeOf(request), vehicle);
  });
}

/** To everybody else a vehicle does not exist. */
export function ownVehicle(store: Store, request: FastifyRequest, id: unknown): Vehicle {
  // The id comes as text from the address, and numberOf makes it comparable with the numeric ids.
  const vehicle = signedInAccount(store, request).vehicles.find(own => own.id === numberOf(id));
  if (!vehicle) throw new Refusal(404, 'unknown_vehicle', 'This vehicle does not exist.');
  return vehicle;
}

/** Only what was sent changes; an empty text empties a detail. */
function changedDetails(query: Values): Partial<Vehicle> {
  // A detail that wasn't sent must not even get a key here: Object.assign would copy an undefined
  // value over the stored one.
  const changes: Partial<Vehicle> = {};
  // Name and plate are the two details that can be emptied. An empty date or choice is refused by
  // dayOf or oneOf.
  if (query.name !== undefined) changes.name = textOf(query.name) || null;
  if (query.plate !== undefined) changes.plate = textOf(query.plate) || null;
  if (query.registration_expire_at !== undefined) changes.registrationExpireAt = dayOf(query.registration_expire_at);
  if (query.insurance_expire_at !== undefined) changes.insuranceExpireAt = dayOf(query.insurance_expire_at);
  if (query.customer_type !== undefined) changes.customerType = oneOf(query.customer_type, ['owner', 'driver']);
  if (query.purchased_as !== undefined) changes.purchasedAs = oneOf(query.purchased_as, ['new_vehicle', 'used']);
  if (query.registration_expiry_reminder !== undefined) {
    // oneOf comes first so that a word such as "yes" is refused and not silently taken as false.
    changes.remindsOfRegistration = oneOf(query.registration_expiry_reminder, ['true', 'false']) === 'true';
  }
  if (query.insurance_expiry_reminder !== undefined) {
    changes.remindsOfInsurance = oneOf(query.insurance_expiry_reminder, ['true', 'false']) === 'true';
  }
  return changes;
}

/** The app sends a moment, such as "2027-03-07 00:00:00.000"; only its day counts. */
function dayOf(value: unknown): string {
  const day = textOf(value).slice(0, 10);
  // The pattern fixes the form and Date.parse the range: 2027-13-01 fits the pattern but has no
  // such month. The text itself is returned, so no time zone can shift the day.
  if (/^\d{4}-\d\d-\d\d$/.test(day) && !Number.isNaN(Date.parse(day))) return day;
  throw new Refusal(422, 'invalid_date', `"${value}" is no date.`);
}

function oneOf<const Choice extends string>(value: unknown, choices: Choice[]): Choice {
  const choice = choices.find(candidate => candidate === value);
  if (choice) return choice;
  throw new Refusal(422, 'invalid_value', `"${value}" is none of ${choices.join(', ')}.`);
}
