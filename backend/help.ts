/*
 * Answers the help screens: common questions, the contact centre, the chat and single content
 * pages. Each route takes the language from the request and the brand from the store, and returns
 * what a lookup in the data folder finds for them. None of them asks for a session.
 */
import type { FastifyInstance } from 'fastify';
import { chatIn, contactCentreIn } from './data/contactCentre.ts';
import { contentPageIn } from './data/contentPages.ts';
import { faqsIn } from './data/faqs.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf } from './values.ts';

/** Where owners find answers, or somebody who has them. */
export function helpRoutes(app: FastifyInstance, store: Store): void {
  app.get('/faqs/categories', request => faqsIn(localeOf(request), store.brand));
  app.get('/client_care', request =>
    contactCentreIn(localeOf(request), store.brand, numberOf(queryOf(request).country_id)),
  );
  app.get('/whats_app', request => chatIn(localeOf(request), store.brand, numberOf(queryOf(request).family_id)));
  app.get<{ Params: { id: string } }>('/contents/:id', request => {
    const page = contentPageIn(localeOf(request), store.brand, numberOf(request.params.id));
    // The lookup reports an unknown id by an empty result, which becomes a 404 here.
    if (!page) throw new Refusal(404, 'no_page', 'There is no such page.');
    return page;
  });
}
