/*
 * Lists news and offers by country and records who claims an offer. All routes get their items
 * through itemsFor, which settles the country, so an id counts only within that country's list. A
 * claim is stored after all checks have passed, and a refused one leaves no trace.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { newsAndOffersIn } from './data/newsAndOffers.ts';
import { Refusal } from './refusal.ts';
import { signedInAccount } from './sessions.ts';
import type { Store } from './store.ts';
import { localeOf, numberOf, queryOf, required, textOf } from './values.ts';

/** What the importer tells everybody in a country, and whoever wants to make use of an offer. */
export function newsRoutes(app: FastifyInstance, store: Store): void {
  // The account is asked for only if the query names no country.
  const itemsFor = (request: FastifyRequest) => {
    const countryId = numberOf(queryOf(request).country_id) || signedInAccount(store, request).countryId;
    return newsAndOffersIn(localeOf(request), store.brand, countryId);
  };
  const itemById = (request: FastifyRequest, id: unknown) => {
    const item = itemsFor(request).find(candidate => candidate.id === numberOf(id));
    if (!item) throw new Refusal(404, 'gone');
    return item;
  };

  app.get('/news_and_offers', itemsFor);

  app.get<{ Params: { id: string } }>('/news_and_offers/:id', request => itemById(request, request.params.id));

  app.post('/claim_offer', request => {
    const account = signedInAccount(store, request);
    const query = queryOf(request);
    const offer = itemById(request, query.offer_id);
    // Compared with the branches of this one offer, so a branch that exists elsewhere is refused
    // too.
    const branch = offer.branches.find(({ cxp_id }) => cxp_id === required(query, 'cxp_id'));
    if (!branch) throw new Refusal(422, 'unknown_branch', 'This branch does not take part in the offer.');
    // One claim per account and offer: choosing another branch doesn't allow a second.
    if (store.data.claims.some(claim => claim.accountId === account.id && claim.offerId === offer.id)) {
      throw new Refusal(422, 'already_claimed');
    }
    // Code and number are taken together, so parts from the query are never mixed with the
    // account's.
    const phone = textOf(query.phone_code) + textOf(query.phone_number);
    store.data.claims.push({
      accountId: account.id,
      offerId: offer.id,
      branch: branch.name,
      // Whoever names nobody else is called himself.
      name: `${textOf(query.first_name) || account.firstName} ${textOf(query.last_name) || account.lastName}`,
      email: textOf(query.email) || account.email,
      phone: phone || account.phoneCode + account.phoneNumber,
    });
    return {};
  });
}
