/*
 * Serves the pages of vehicles on sale as HTML cards. One handler answers both addresses: the
 * stock segment picks new or approved vehicles, and the last segment behind it can narrow them to
 * a family. Models are filtered, given their line of facts and handed to sendPage in the page's
 * language.
 */
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { inLocale } from './data/localText.ts';
import { familiesIn, modelsOf } from './data/models.ts';
import { menuTexts } from './data/texts/menu.ts';
import type { Store } from './store.ts';
import { escaped, pageLanguageOf, sendPage } from './webPage.ts';

interface StockRequest {
  /** Behind the stock, the address may name a family. */
  Params: { stock: string; '*'?: string };
}

const leads = {
  en: 'Each can be seen and driven at a showroom near you.',
  ar: 'يمكنك مشاهدة كل منها وتجربتها في صالة عرض قريبة منك.',
  fr: 'Chacun peut être vu et essayé dans un showroom près de chez vous.',
};

/** The site of the online store, of which the app shows the vehicles on sale. */
export function storeSite(app: FastifyInstance, store: Store): void {
  const showStock = (request: FastifyRequest<StockRequest>, reply: FastifyReply) => {
    const language = pageLanguageOf(request);
    // Without a match the family stays undefined and the filter below lets every family through,
    // so an unknown name shows the whole stock.
    const family = familiesIn(language, store.brand).find(
      ({ online_store_family_name }) => online_store_family_name === request.params['*']?.split('/').at(-1),
    );
    // Any other word than "new" counts as approved.
    const isNew = request.params.stock === 'new';
    // For approved vehicles year and mileage are derived: model 501 of 2026 would read "2024 ·
    // 40,080 km".
    const vehicles = modelsOf(store.brand)
      .filter(({ familyId, year }) => (!family || familyId === family.id) && (!isNew || year >= 2026))
      // The approved ones have been driven for two years.
      .map(({ year, ...model }) => ({
        ...model,
        facts: isNew ? `${year}` : `${year - 2} · ${(model.id * 80).toLocaleString('en')} km`,
      }));
    // Soft hyphens in the menu texts are dropped from the title.
    return sendPage(store, request, reply, {
      title: inLocale(isNew ? menuTexts.new_menu : menuTexts.approved, language).replaceAll('\u00ad', ''),
      lead: leads[language],
      content: vehicles
        .map(
          ({ key, name, facts }) =>
            `<section class="card"><img src="/api/pictures/models/${key}.svg" alt=""><h2>${escaped(name)}</h2><p class="note">${facts}</p></section>`,
        )
        .join(''),
    });
  };
  const place = '/pages/store/:country/:language/:stock';
  app.get(place, showStock);
  app.get(`${place}/*`, showStock);
}
