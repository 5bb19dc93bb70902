/*
 * Lists the levels and durations of extended cover and takes a user's request for one. A request
 * has to pass three checks in turn: a vehicle of the model, the contact details, and a level and
 * duration on offer. Only then is the vehicle marked, so a refused request changes nothing.
 */
import type { FastifyInstance } from 'fastify';
import { coverageLevelsIn, coverDurationsIn } from './data/vehicleCover.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, required } from './values.ts';

export function warrantyRoutes(app: FastifyInstance, store: Store): void {
  app.get('/extended_warranties', request => ({
    coverage_levels: coverageLevelsIn(localeOf(request)),
    durations: coverDurationsIn(localeOf(request)),
  }));

  app.post('/extend_warranty', request => {
    const query = queryOf(request);
    // Searches by model, so of two vehicles of the same model the first in the account is marked.
    const vehicle = signedInAccount(store, request).vehicles.find(
      ({ modelId }) => modelId === numberOf(query.model_id),
    );
    if (!vehicle) throw new Refusal(422, 'unknown_vehicle', 'The user has no vehicle of this model.');
    for (const name of contactDetails) required(query, name);
    // Levels are compared by id, durations by their value in the request's own locale.
    const isOffered =
      coverageLevelsIn('en').some(({ id }) => id === numberOf(query.id)) &&
      coverDurationsIn(localeOf(request)).some(duration => duration === query.duration);
    if (!isOffered) throw new Refusal(422, 'unknown_cover', 'This level or duration is not offered.');
    vehicle.hasAskedForWarranty = true;
    return {};
  });
}

/** The last one names the showroom that answers. */
const contactDetails = ['first_name', 'last_name', 'email', 'phone_code', 'phone_number', 'cxp_id'];
