/*
 * Plays the payment site: a card form, the handling of that form and a page for either outcome.
 * The form appears only while the payment is open; posting it compares the card with the one
 * accepted number, has pay settle the payment and redirects to the page for the outcome. The
 * payments in the store decide what a repeated visit shows.
 */
import type { FastifyInstance } from 'fastify';
import { priceText } from './data/markets.ts';
import { currencyOf } from './data/orders.ts';
import { pageTexts } from './data/texts/pages.ts';
import { pay } from './orders.ts';
import type { Store } from './store.ts';
import { bodyOf, queryOf, textOf } from './values.ts';
import { pageLanguageOf, sendPage } from './webPage.ts';

/** Where an order is paid. The app learns the outcome from the address that the site moves to. */
export function paymentSite(app: FastifyInstance, store: Store): void {
  // Fastify parses JSON and plain text by itself but not HTML forms; without this parser the
  // posted form would be answered with status 415. If a field is repeated, its last value wins.
  app.addContentTypeParser('application/x-www-form-urlencoded', { parseAs: 'string' }, (_request, body, done) =>
    done(null, Object.fromEntries(new URLSearchParams(String(body)))),
  );

  app.get('/pages/payment', (request, reply) => {
    const locale = pageLanguageOf(request);
    const texts = pageTexts[locale];
    const payment = store.data.payments.find(({ id }) => id === textOf(queryOf(request).payment));
    // Whoever has lost the way after paying finds out here.
    if (payment?.state === 'paid') return reply.redirect(`payment/thank_you?locale=${locale}`);
    // An id that matches no payment ends here too, so the code after this check can rely on a
    // payment that exists.
    if (payment?.state !== 'open') {
      return sendPage(store, request, reply, { title: texts.payment, lead: texts.noPayment });
    }
    return sendPage(store, request, reply, {
      title: texts.payment,
      lead: `${currencyOf(payment)} ${priceText(payment.total)}`,
      content: `
<form class="card" method="post" action="payment?payment=${payment.id}&locale=${locale}">
  <label>${texts.cardNumber}<input name="card" dir="ltr" inputmode="numeric" autocomplete="off" required pattern="[0-9 ]{16,19}" placeholder="${acceptedCard}"></label>
  <p class="note">${texts.demoCard.replace('{1}', numberText(acceptedCard)).replace('{2}', numberText(refusedCard))}</p>
  <button class="button primary">${texts.pay}</button>
  <a class="button" href="payment/checkout/error?locale=${locale}">${texts.cancel}</a>
</form>`,
    });
  });

  app.post('/pages/payment', (request, reply) => {
    const { payment, locale } = queryOf(request);
    const card = textOf(bodyOf(request).card).replaceAll(' ', '');
    // Spaces are dropped on both sides, so the number matches with or without its groups. The
    // order matters: pay is called only for the accepted card, and any other leaves the payment as
    // it was.
    const isPaid = card === acceptedCard.replaceAll(' ', '') && pay(store, textOf(payment));
    const page = isPaid ? 'thank_you' : 'checkout/error';
    // Status 303 makes the browser fetch the outcome page with GET instead of posting the card
    // again.
    return reply.redirect(`payment/${page}?locale=${encodeURIComponent(textOf(locale))}`, 303);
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

const acceptedCard = '4242 4242 4242 4242';
/**
 * Only shown on the form as an example: the check refuses every number but the accepted one.
 */
const refusedCard = '4000 0000 0000 0002';

/** Arabic would begin with the last group. */
const numberText = (card: string) => `<bdi dir="ltr">${card}</bdi>`;
