import type { FastifyInstance } from 'fastify';
import { pageTexts } from './data/texts/pages.ts';
import type { Store } from './store.ts';
import { queryOf, textOf } from './values.ts';
import { pageLanguageOf, sendPage } from './webPage.ts';

/** Where an order is paid. The app learns the outcome from the address that the site moves to. */
export function paymentSite(app: FastifyInstance, store: Store): void {
  app.get('/pages/payment', (request, reply) => {
    const locale = pageLanguageOf(request);
    const texts = pageTexts[locale];
    const { order, amount } = queryOf(request);
    return sendPage(store, request, reply, {
      title: texts.payment,
      lead: [textOf(order) && `${texts.order} ${textOf(order)}`, textOf(amount)].filter(Boolean).join(' · '),
      // The fields have no names: what is typed here goes nowhere.
      content: `
<div class="card">
  <label>${texts.cardNumber}<input inputmode="numeric" autocomplete="off" placeholder="0000 0000 0000 0000"></label>
  <div class="row">
    <label>${texts.expiry}<input autocomplete="off" placeholder="12/29"></label>
    <label>${texts.safetyCode}<input inputmode="numeric" autocomplete="off" placeholder="000"></label>
  </div>
  <p class="note">${texts.demoCard}</p>
  <a class="button primary" href="payment/thank_you?locale=${locale}">${texts.pay}</a>
  <a class="button" href="payment/checkout/error?locale=${locale}">${texts.cancel}</a>
</div>`,
    });
  });

  app.get('/pages/payment/thank_you', (request, reply) => {
    const { paid, paidLead } = pageTexts[pageLanguageOf(request)];
    return sendPage(store, request, reply, { title: paid, lead: paidLead });
  });

  app.get('/pages/payment/checkout/error', (request, reply) => {
    const { unpaid, unpaidLead } = pageTexts[pageLanguageOf(request)];
    return sendPage(store, request, reply, { title: unpaid, lead: unpaidLead });
  });
}
