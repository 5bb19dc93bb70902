/*
 * Shows how far an order has come, as a page with one card per stage reached. The order is looked
 * up by its id across all accounts, and its stage is worked out anew on each request.
 */
import type { FastifyInstance } from 'fastify';
import { stageOf, stages } from './data/orders.ts';
import { pageTexts } from './data/texts/pages.ts';
import { Refusal } from './refusal.ts';
import type { Store } from './store.ts';
import { pageLanguageOf, sendPage } from './webPage.ts';

/** The carrier's page about a parcel. */
export function trackingSite(app: FastifyInstance, store: Store): void {
  app.get<{ Params: { id: string } }>('/pages/tracking/:id', (request, reply) => {
    const orders = store.data.accounts.flatMap(account => account.orders);
    const order = orders.find(({ id }) => id === request.params.id);
    if (!order) throw new Refusal(404, 'no_page', 'There is no such parcel.');
    const texts = pageTexts[pageLanguageOf(request)];
    // stageOf gives an index, so 1 yields the first two stages, reversed to put the latest on top.
    // It also becomes the lead.
    const reached = stages.slice(0, stageOf(order, store.data.facts.order_step_seconds) + 1).reverse();
    return sendPage(store, request, reply, {
      title: `TR${order.number}`,
      lead: texts.stages[reached[0] ?? 'RECEIVED'],
      content: reached.map(stage => `<section class="card"><h2>${texts.stages[stage]}</h2></section>`).join(''),
    });
  });
}
