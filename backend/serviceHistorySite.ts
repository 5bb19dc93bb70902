/*
 * Shows a vehicle's service history over several requests. The first one takes the VIN out of its
 * back address, keeps it in store.data.lookedUpVin and redirects to the home page; the history
 * page later finds the vehicle by that value. The store holds one such VIN, so the latest lookup
 * counts. The visits are not stored but worked out from the handover date on each request.
 */
import type { FastifyInstance } from 'fastify';
import { modelById } from './data/models.ts';
import { pageTexts } from './data/texts/pages.ts';
import type { Vehicle } from './data/vehicles.ts';
import type { Store } from './store.ts';
import { queryOf, textOf } from './values.ts';
import { pageLanguageOf, sendPage } from './webPage.ts';

/** Another company's site. It is first told which vehicle is meant, comes to its home page, and then shows the history. */
export function serviceHistorySite(app: FastifyInstance, store: Store): void {
  app.get('/pages/service-history/i18n/vehicle/:country', (request, reply) => {
    // "/cars?vin=ABC" gives "ABC". The VIN has to be the only value in that query, since whatever
    // follows it is kept as part of it.
    const [, vin = ''] = textOf(queryOf(request).back).split('?vin=');
    // The site would keep it in a cookie, but none gets through the app's own server.
    store.data.lookedUpVin = vin;
    return reply.redirect(`/pages/service-history/home?brand=${store.brand}`);
  });

  app.get('/pages/service-history/home', (request, reply) => {
    const { history, historyLead } = pageTexts[pageLanguageOf(request)];
    return sendPage(store, request, reply, { title: history, lead: historyLead });
  });

  app.get('/pages/service-history/service-history', (request, reply) => {
    const texts = pageTexts[pageLanguageOf(request)];
    const vehicles = store.data.accounts.flatMap(account => account.vehicles);
    // The search goes through the vehicles of all accounts, because this site knows no session.
    // Without a match the page only says so.
    const vehicle = vehicles.find(({ vin }) => vin === store.data.lookedUpVin);
    if (!vehicle) return sendPage(store, request, reply, { title: texts.history, lead: texts.noVehicle });
    const days = new Intl.DateTimeFormat(dateLocales[pageLanguageOf(request)], { dateStyle: 'long' });
    const visits = visitsOf(vehicle).map(({ day, kilometres, isFirst }) => {
      const [title, work] = isFirst ? [texts.inspection, texts.inspectionWork] : [texts.service, texts.serviceWork];
      const place = `${days.format(day)} · ${kilometres.toLocaleString('en')} km · ${texts.centre}`;
      return `<section class="card"><h2>${title}</h2><p class="note">${place}</p><p>${work}</p></section>`;
    });
    return sendPage(store, request, reply, {
      title: modelById(vehicle.modelId)?.name ?? texts.history,
      lead: `${texts.chassisNumber}: ${vehicle.vin}`,
      content: visits.join(''),
    });
  });
}

/**
 * British English puts the day before the month. The Arabic entry keeps Latin digits, in line with
 * the kilometres, which are written the English way in every language.
 */
const dateLocales = { en: 'en-GB', fr: 'fr', ar: 'ar-u-nu-latn' };

/** One a year since the handover, the newest first. */
function visitsOf({ handoverDate }: Vehicle) {
  const handover = new Date(handoverDate);
  const visits = [];
  for (let age = 0; ; age++) {
    const day = new Date(handover);
    // Each day is counted from the handover itself, so nothing drifts: 29 February 2024 gives 1
    // March 2025, yet 29 February again in 2028.
    day.setFullYear(handover.getFullYear() + age);
    // This comparison ends the loop, so handoverDate has to be a readable date. Age 0 is exempt,
    // so there is at least one visit.
    if (age > 0 && day > new Date()) return visits;
    // Handed over in March 2023 and seen in June 2025, a vehicle has three visits: 27,680 km,
    // 13,840 km and 12 km.
    visits.unshift({ day, kilometres: age === 0 ? 12 : age * 13_840, isFirst: age === 0 });
  }
}
