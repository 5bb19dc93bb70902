/*
 * Serves the texts and lists that need no account. The handlers read the locale, and where needed
 * the brand, a family or a kind, and leave the rest to functions of the data modules. Nothing here
 * changes the store.
 */
import type { FastifyInstance } from 'fastify';
import { aboutIn } from './data/about.ts';
import { countriesIn } from './data/countries.ts';
import { guidesIn } from './data/guides.ts';
import { interestsIn } from './data/interests.ts';
import { legalTextsIn } from './data/legalTexts.ts';
import { familiesIn, modelIn, modelsOf } from './data/models.ts';
import { tutorialVideosIn } from './data/tutorialVideos.ts';
import { bannersIn, registrationTypesIn } from './data/welcome.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, textOf } from './values.ts';

/** What everybody may read, signed in or not. */
export function contentRoutes(app: FastifyInstance, store: Store): void {
  app.get('/force_update', () => {
    // Picked one by one, so that other facts, such as resend_seconds, stay out of the answer.
    const { android_version, ios_version, localization_version } = store.data.facts;
    return { android_version, ios_version, localization_version };
  });

  // The texts of each locale travel as a JSON string inside the JSON answer, so a client has to
  // parse them a second time.
  app.get('/localization', () =>
    Object.fromEntries(
      Object.entries(store.data.facts.localization).map(([locale, texts]) => [locale, JSON.stringify(texts)]),
    ),
  );

  app.get('/countries/latest', request => countriesIn(localeOf(request)));
  app.get('/pre_login_banners', request => bannersIn(localeOf(request), store.brand));
  app.get('/registration_types', request => registrationTypesIn(localeOf(request)));
  app.get('/families', request => familiesIn(localeOf(request), store.brand));
  app.get('/models', request => {
    const familyId = numberOf(queryOf(request).family_id);
    // A family id of 0 leaves the list unfiltered, and all models of the brand are shown.
    const models = modelsOf(store.brand).filter(model => !familyId || model.familyId === familyId);
    return models.map(model => modelIn(localeOf(request), model));
  });
  app.get('/guide_categories', request => guidesIn(localeOf(request)));
  app.get('/tutorial_videos', request => tutorialVideosIn(localeOf(request), store.brand));
  // The family id chooses an additional paragraph in aboutIn. A family without a text of its own
  // gets just the general one.
  app.get('/About', request => aboutIn(localeOf(request), store.brand, numberOf(queryOf(request).family_id)));
  app.get('/legal_contents', request => legalTextsIn(localeOf(request), textOf(queryOf(request).kind)));
  app.get('/general_interests', request => interestsIn(localeOf(request), 'general'));
  app.get('/driving_experience_interests', request => interestsIn(localeOf(request), 'drivingExperience'));
}
