import type { FastifyInstance } from 'fastify';
import { countriesIn } from './data/countries.ts';
import { interestsIn } from './data/interests.ts';
import { legalTextsIn } from './data/legalTexts.ts';
import { familiesIn, modelsIn } from './data/vehicles.ts';
import { bannersIn, registrationTypesIn } from './data/welcome.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, textOf } from './values.ts';

/** What everybody may read, signed in or not. */
export function contentRoutes(app: FastifyInstance, store: Store): void {
  app.get('/force_update', () => {
    const { android_version, ios_version, localization_version } = store.data.facts;
    return { android_version, ios_version, localization_version };
  });

  app.get('/localization', () =>
    Object.fromEntries(
      Object.entries(store.data.facts.localization).map(([locale, texts]) => [locale, JSON.stringify(texts)]),
    ),
  );

  app.get('/countries/latest', request => countriesIn(localeOf(request)));
  app.get('/pre_login_banners', request => bannersIn(localeOf(request)));
  app.get('/registration_types', request => registrationTypesIn(localeOf(request)));
  app.get('/families', request => familiesIn(localeOf(request)));
  app.get('/models', request => modelsIn(localeOf(request), numberOf(queryOf(request).family_id)));
  app.get('/legal_contents', request => legalTextsIn(localeOf(request), textOf(queryOf(request).kind)));
  app.get('/general_interests', request => interestsIn(localeOf(request), 'general'));
  app.get('/driving_experience_interests', request => interestsIn(localeOf(request), 'drivingExperience'));
}
