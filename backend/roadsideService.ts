/*
 * Opens, shows, confirms and cancels roadside cases. One JSON call finds or creates a case and
 * answers with the address of its page; the buttons on that page post back here, the case changes
 * in the store, and a redirect shows the outcome. Everything hangs on store.data.roadsideCases:
 * sentAt stays null until help is sent, and that field decides which texts and buttons appear. A
 * cancelled case is removed from the list, so its page then reads as cancelled.
 */
import { randomUUID } from 'node:crypto';
import type { FastifyInstance } from 'fastify';
import { modelById } from './data/models.ts';
import { pageTexts } from './data/texts/pages.ts';
import type { RoadsideCase, Store } from './store.ts';
import { bodyOf, textOf } from './values.ts';
import { escaped, pageLanguageOf, sendPage } from './webPage.ts';

/**
 * Counted from the moment help was sent, not from when the page is opened, so reloading does not
 * move the arrival time.
 */
const minutesToArrival = 35;

/** Another company's service: it sends help to a vehicle and shows how the case goes on. */
export function roadsideService(app: FastifyInstance, store: Store): void {
  app.post('/api/webForMobile/initiate-carpal-request-for-kvx', (request, reply) => {
    if (!request.headers['carpal-api-key']) {
      return reply.code(401).send({ message: 'The key is missing.', code: 'no_key' });
    }
    const { CallerPhone, Vin, PlateNumber, Language } = bodyOf(request);
    const [phone, vin] = [textOf(CallerPhone), textOf(Vin)];
    // A plus sign and at least seven digits without spaces: "+9951234567" passes, "0995 123" does
    // not. This refusal has HTTP status 200 and tells its error in the body, unlike the missing
    // key above.
    if (!/^\+\d{7,}$/.test(phone)) {
      return { isError: true, statusCode: '422', description: 'We need a phone number to call you back.' };
    }
    const { roadsideCases } = store.data;
    // Who asks again, since the answer got lost, has one case all the same.
    let opened = roadsideCases.find(known => known.phone === phone && known.vin === vin);
    if (!opened) {
      opened = { key: randomUUID(), sentAt: null, vin, plate: textOf(PlateNumber), phone };
      roadsideCases.push(opened);
    }
    const locale = encodeURIComponent(textOf(Language));
    // Every language but Arabic gets an English message here, while the link carries the language
    // just as it was sent.
    const { helpOnItsWay, unconfirmedCase } = pageTexts[Language === 'ar' ? 'ar' : 'en'];
    return {
      data: { url: `/api/pages/roadside/case/${opened.key}?locale=${locale}` },
      isError: false,
      statusCode: '200',
      successMessage: opened.sentAt ? helpOnItsWay : unconfirmedCase,
    };
  });

  app.get<{ Params: { key: string } }>('/pages/roadside/case/:key', (request, reply) => {
    const language = pageLanguageOf(request);
    const texts = pageTexts[language];
    const found = store.data.roadsideCases.find(({ key }) => key === request.params.key);
    // A cancelled case and a key that never existed look the same, since cancelling leaves no
    // trace in the list.
    if (!found) return sendPage(store, request, reply, { title: texts.caseCancelled, lead: texts.caseCancelledLead });
    // The relative address resolves against the page's own, so a prefix such as /api is kept. The
    // other buttons have no formaction and post to the page's own address, which cancels the case.
    const sendHelp = `<button class="button primary" formaction="${found.key}/send?locale=${language}">${texts.sendHelp}</button>`;
    const [title, lead, buttons] = found.sentAt
      ? [texts.helpOnItsWay, texts.helpLead, `<button class="button">${texts.cancelCase}</button>`]
      : [texts.askForHelp, texts.askForHelpLead, `${sendHelp}<button class="button">${texts.cancel}</button>`];
    return sendPage(store, request, reply, {
      title,
      lead,
      content: `${factsOf(found, store, texts)}<form method="post" enctype="multipart/form-data">${buttons}</form>`,
    });
  });

  app.post<{ Params: { key: string } }>('/pages/roadside/case/:key/send', (request, reply) => {
    const { key } = request.params;
    const found = store.data.roadsideCases.find(known => known.key === key);
    // The first time is kept, so pressing the button twice does not put off the arrival.
    if (found) found.sentAt ??= new Date();
    // Status 303 makes the browser fetch the page with GET, so a reload does not post the form
    // again.
    return reply.redirect(`/pages/roadside/case/${encodeURIComponent(key)}?locale=${pageLanguageOf(request)}`, 303);
  });

  app.post<{ Params: { key: string } }>('/pages/roadside/case/:key', (request, reply) => {
    // This puts a new array in the store, so handlers have to read the list from store.data on
    // each request. An unknown key changes nothing and leads to the same page.
    store.data.roadsideCases = store.data.roadsideCases.filter(({ key }) => key !== request.params.key);
    return reply.redirect('/pages/roadside/main-app/case-mgmt/req-cancelled', 303);
  });

  app.get('/pages/roadside/main-app/case-mgmt/req-cancelled', (request, reply) => {
    const { caseCancelled, caseCancelledLead } = pageTexts[pageLanguageOf(request)];
    return sendPage(store, request, reply, { title: caseCancelled, lead: caseCancelledLead });
  });
}

function factsOf({ vin, plate, phone, sentAt, key }: RoadsideCase, store: Store, texts: typeof pageTexts.en): string {
  const vehicle = store.data.accounts.flatMap(({ vehicles }) => vehicles).find(known => known.vin === vin);
  // Null as long as nothing was sent. Sent at 14:40, help arrives at 15:15, told in the time zone
  // of the server's process.
  const arrival = sentAt && new Date(sentAt.getTime() + minutesToArrival * 60_000);
  const facts = [
    [texts.caseNumber, key.slice(0, 8).toUpperCase()],
    [texts.vehicle, [modelById(vehicle?.modelId ?? 0)?.name, plate].filter(Boolean).join(' · ')],
    [texts.phone, phone],
    [texts.arrival, arrival ? `${arrival.getHours()}:${String(arrival.getMinutes()).padStart(2, '0')}` : ''],
  ] as const;
  // Facts without a value are left out, so an unconfirmed case shows no arrival row. The bdi
  // element keeps a phone number or plate in its own reading order within an Arabic page.
  const rows = facts
    .filter(([, value]) => value)
    .map(([name, value]) => `<p class="note">${name}</p><h2><bdi>${escaped(value)}</bdi></h2>`);
  return `<section class="card">${rows.join('')}</section>`;
}
