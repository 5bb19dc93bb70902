/*
 * Checks chassis numbers, adds vehicles to the signed-in account and accepts a registration card
 * later on. The status of a new vehicle depends on whether a card came along and whether some
 * account has that number already. A card sent later sets the vehicle to pending and starts a
 * timer, which ends in verifyVehicle.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { chassisNumbers, isChassisNumber } from './data/chassisNumbers.ts';
import { familyOf, modelByChassisNumber } from './data/models.ts';
import { refusalTexts } from './data/texts/refusals.ts';
import { newVehicle, type Vehicle, vehicleIn } from './data/vehicles.ts';
import { photoIn } from './forms.ts';
import { verifyVehicle } from './notifications.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { bodyOf, localeOf, queryOf, textOf } from './values.ts';
import { ownVehicle } from './vehicles.ts';

/** How a vehicle comes to a user: by its chassis number and photos of its registration card. */
export function registrationCardRoutes(app: FastifyInstance, store: Store): void {
  app.get('/check_vin', request => {
    const vin = knownChassisNumber(store, queryOf(request).vin);
    const registered = registeredVehicle(store, vin);
    if (registered) {
      // A registered number is refused here, whereas the POST route below accepts it from another
      // user as a claim.
      throw new Refusal(422, 'invalid_vin', refusalTexts.registered_vehicle, familyOf(registered.modelId));
    }
    return {};
  });

  app.post('/vehicle_registration_certificates', request => {
    const account = signedInAccount(store, request);
    const vin = knownChassisNumber(store, queryOf(request).vin);
    // With the user's own vehicles ruled out first, a match in the search across all accounts
    // belongs to somebody else.
    if (account.vehicles.some(vehicle => vehicle.vin === vin)) {
      throw new Refusal(422, 'own_vehicle', 'The user has this vehicle already.');
    }
    const registered = registeredVehicle(store, vin);
    const vehicle = newVehicle({
      id: store.data.nextVehicleId++,
      modelId: registered?.modelId ?? modelByChassisNumber(store.brand, vin).id,
      vin,
      ...standing(request, registered !== undefined),
    });
    account.vehicles.push(vehicle);
    return vehicleIn(localeOf(request), vehicle);
  });

  app.put('/vehicle_registration_certificates', request => {
    const vehicle = ownVehicle(store, request, queryOf(request).car_id);
    if (vehicle.status === 'verified') throw new Refusal(422, 'verified', 'This vehicle is verified already.');
    // Both photos are read before anything is assigned, so if one is refused, the vehicle keeps
    // its status.
    Object.assign(vehicle, underReview(request));
    // Somebody looks at the card.
    const account = signedInAccount(store, request);
    // The setting is in seconds and setTimeout counts milliseconds: 5 becomes 5000. Because of
    // unref, a waiting timer doesn't keep the process alive. The answer below still shows the
    // vehicle as pending.
    setTimeout(() => verifyVehicle(store, account, vehicle), store.data.facts.review_seconds * 1000).unref();
    return vehicleIn(localeOf(request), vehicle);
  });
}

function knownChassisNumber({ brand }: Store, value: unknown): string {
  const vin = textOf(value);
  const { unknown, unreadable } = chassisNumbers(brand);
  // Two numbers per brand are set aside for failures: the unreadable one is refused like a
  // malformed one, the unknown one gets a 404.
  if (!isChassisNumber(brand, vin) || vin === unreadable) throw new Refusal(422, 'Unprocessable vin');
  if (vin === unknown) throw new Refusal(404, 'Not Found');
  return vin;
}

const registeredVehicle = ({ data }: Store, vin: string): Vehicle | undefined =>
  data.accounts.flatMap(({ vehicles }) => vehicles).find(vehicle => vehicle.vin === vin);

/** Who sends no card gets some days for it; who wants another user's vehicle has to wait for an answer. */
function standing(request: FastifyRequest, isClaimed: boolean): Partial<Vehicle> {
  // Without a card the vehicle starts with 14 in remainingGrace, and isOwned is false if the
  // number is registered already.
  if (!request.isMultipart()) return { status: 'unverified_before_grace', remainingGrace: 14, isOwned: !isClaimed };
  const review = underReview(request);
  // The status after the spread replaces pending, so an unclaimed vehicle with a card is verified
  // at once and still keeps its cardSentAt.
  return isClaimed ? { ...review, isOwned: false } : { ...review, status: 'verified' };
}

function underReview(request: FastifyRequest): Partial<Vehicle> {
  for (const side of ['front_image', 'back_image']) photoIn(bodyOf(request), side);
  return { status: 'pending', remainingGrace: null, cardSentAt: new Date().toISOString() };
}
