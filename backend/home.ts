/*
 * Gathers what the home screen depends on and serves single featured apps. The home route settles
 * the vehicle, then the model, then the country, and leaves it to homeSectionsIn to choose the
 * sections from these facts.
 */
import type { FastifyInstance } from 'fastify';
import { countryById } from './data/countries.ts';
import { featuredAppIn, hasFeaturedApps } from './data/featuredApps.ts';
import { homeSectionsIn } from './data/homeSections.ts';
import { modelById } from './data/models.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf } from './values.ts';

export function homeRoutes(app: FastifyInstance, store: Store): void {
  app.get('/sections/home', request => {
    const account = signedInAccount(store, request);
    const query = queryOf(request);
    // Somebody else's id gets the same answer as one that doesn't exist.
    if (numberOf(query.user_id) !== account.id) {
      throw new Refusal(404, 'unknown_user', 'This user does not exist.');
    }
    // A missing or unknown car_id falls back to the first vehicle. Without vehicles this stays
    // undefined, which the code below allows for.
    const vehicle = account.vehicles.find(({ id }) => id === numberOf(query.car_id)) ?? account.vehicles[0];
    // The vehicle's model goes before the model_id of the query, and that before the account's.
    // The `||` lets a 0 pass on to the account.
    const model = modelById(vehicle?.modelId ?? (numberOf(query.model_id) || account.modelId));
    const countryId = numberOf(query.country_id) || account.countryId;
    const country = countryById(countryId);
    return homeSectionsIn(localeOf(request), {
      brand: store.brand,
      countryId,
      hasVehicle: vehicle !== undefined,
      hasVerifiedVehicle: vehicle?.status === 'verified',
      hasOnlineStore: country?.buyOnline ?? false,
      roadside: country?.roadside ?? 'no',
      hasFeaturedApps: model ? hasFeaturedApps(model) : false,
      setStatuses: store.data.facts.menu_statuses,
    });
  });

  app.get<{ Params: { id: string } }>('/featured_apps/:id', request => {
    // The account itself isn't needed here, only the demand for a session.
    signedInAccount(store, request);
    const featuredApp = featuredAppIn(localeOf(request), store.brand, numberOf(request.params.id));
    if (!featuredApp) throw new Refusal(404, 'unknown_app', 'This app does not exist.');
    return featuredApp;
  });
}
