import type { FastifyInstance } from 'fastify';
import { countryById } from './data/countries.ts';
import { homeSectionsIn } from './data/homeSections.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf } from './values.ts';

export function homeRoutes(app: FastifyInstance, store: Store): void {
  app.get('/sections/home', request => {
    const account = signedInAccount(store, request);
    const query = queryOf(request);
    if (numberOf(query.user_id) !== account.id) {
      throw new Refusal(404, 'unknown_user', 'This user does not exist.');
    }
    const vehicle = account.vehicles.find(({ id }) => id === numberOf(query.car_id)) ?? account.vehicles[0];
    return homeSectionsIn(localeOf(request), {
      brand: store.brand,
      hasVerifiedVehicle: vehicle?.status === 'verified',
      hasOnlineStore: countryById(numberOf(query.country_id) || account.countryId)?.buyOnline ?? false,
    });
  });
}
